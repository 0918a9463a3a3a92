#include "battle/weapons/kinds/underground/Drill.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/kinds/underground/DrillUpgradeSettings.h"
#include "engine/animation/SkeletonAnimation.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Drill)

void Drill::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (collision.Type == CollideObjectType::Terrain)
        PlayAudio(WeaponSoundType::AdditionalSound);
}

void Drill::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    ClearTrail();
    Run(HitAll());
    drillAnimation->GetSkeleton().Play(DRILL_ANIMATION_NAME, {.track = animationTrackIndex, .loop = true});
    PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    _dustEffect = PlayEffect(WeaponEffectType::AdditionalEffect, GetCollidePosition());
    if (_dustEffect)
        _dustEffect->transform.SetWorldRotation(GetWeaponAngle() + 90);
    Run(Bore());
}

Task<> Drill::Bore() {
    const auto* settings = GetOwner().Find<DrillUpgradeSettings>();
    const float distance = settings ? settings->GetSettings(GetWeaponLevel()).movingDistance : 0;
    const Vec3 start = GetPosition();
    const Vec3 way = Vec3::From(Vec2{distance, 0}.GetRotated(GetWeaponAngle()));
    co_await Animate(distance / (movingSpeed * SPEED_MULTIPLIER), [=, this](float share) {
        SetPosition(start + way * share);
        FindTanks();
    });
    ExplosionActions();
    SetNeedDestroy();
}

Task<> Drill::HitAll() {
    while (true) {
        co_await Wait(hitTimeDelta);
        for (const Ref<Tank>& tank : _affectedTanks)
            if (tank) {
                Hit(tank);
                PlayEffect(WeaponEffectType::OnHit, tank->GetCenterPoint());
            }
    }
}

void Drill::ExplosionActions() {
    if (!GetWeaponDamage())
        return;
    Explode();
    PlayEffect(WeaponEffectType::OnExplosion, GetCollidePosition());
}

void Drill::FindTanks() {
    const Vec2 center = rayCastCenterPoint->transform.GetWorldPosition().GetFlat();
    for (const Ref<SceneObject>& root : rayCastRoots) {
        const Vec2 from = root->transform.GetWorldPosition().GetFlat();
        for (const Ref<Tank>& tank : FindTanksOnRay(center - from, rayLength, from))
            if (!std::ranges::count(_affectedTanks, tank))
                _affectedTanks.push_back(tank);
    }
}

void Drill::BeforeDestroyActions() {
    if (_dustEffect)
        WeaponEffect::MoveEffectAndDestroy(*_dustEffect);
}

}
