#include "battle/weapons/kinds/underground/Drill.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/kinds/underground/DrillUpgradeSettings.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(Drill)

void Drill::CollisionActivity(const CollisionInfo& collision) {
    if (IsDisablePhysic)
        return;
    if (collision.Type == CollideObjectType::Terrain)
        PlayAudio(WeaponSoundType::AdditionalSound);
    WeaponGeneral::CollisionActivity(collision);
}

void Drill::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    _dustEffect = PlayEffect(WeaponEffectType::AdditionalEffect, GetCollidePosition());
    if (_dustEffect)
        _dustEffect->transform.SetWorldRotation(GetWeaponAngle() + 90);
    Run(Bore());
}

Task<> Drill::Bore() {
    const auto* settings = GetOwner().Find<DrillUpgradeSettings>();
    const float distance = settings ? settings->GetSettings(GetWeaponLevel()).movingDistance : 0;
    const float speed = movingSpeed * SPEED_MULTIPLIER;
    const Vec3 step = Vec3::From(Vec2{speed * float(Time::Step), 0}.GetRotated(GetWeaponAngle()));
    for (float way = 0; way < distance; way += speed * float(Time::Step)) {
        FindTanks();
        co_await Wait(0);
        SetPosition(GetPosition() + step);
    }
    SetCollidePosition({});
    Burst();
}

void Drill::FindTanks() {
    const Vec2 center = rayCastCenterPoint->transform.GetWorldPosition().GetFlat();
    for (const Ref<SceneObject>& root : rayCastRoots) {
        const Vec2 from = root->transform.GetWorldPosition().GetFlat();
        for (const Ref<Tank>& tank : FindTanksOnRay(center - from, rayLength, from))
            if (!std::ranges::count(_affectedTanks, tank)) {
                _affectedTanks.push_back(tank);
                Run(HitTanks(tank, std::numeric_limits<float>::infinity(), hitTimeDelta));
            }
    }
}

void Drill::BeforeDestroyActions() {
    StopAudio(WeaponSoundType::AdditionalSound);
    if (_dustEffect)
        WeaponEffect::MoveEffectAndDestroy(*_dustEffect);
}

}
