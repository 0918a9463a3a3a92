#include "battle/weapons/kinds/rollers/BloodSaw.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysics.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/rollers/BloodSawUpgradeSettings.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BloodSaw)

void BloodSaw::WeaponLevelActivity() {
    HeavyRoller::WeaponLevelActivity();
    if (const auto* settings = GetOwner().Find<BloodSawUpgradeSettings>()) {
        _totalTurnsCount = settings->GetSettings(GetWeaponLevel()).turnsCount;
        movingDistance = settings->GetSettings(GetWeaponLevel()).movingDistance;
    }
}

void BloodSaw::PhysicActivity() {
    ChangeTrail();
    HeavyRoller::PhysicActivity();
    _leftXPoint = GetPosition().x - movingDistance;
    _rightXPoint = GetPosition().x + movingDistance;
}

// On the ground it leaves something else behind than in the air, if it has that.
void BloodSaw::ChangeTrail() const {
    const WeaponEffect* effect = GetWeaponEffect();
    SceneObject* root = effect ? effect->GetTrailParent() : nullptr;
    const Ref<SceneObject> before = root ? effect->GetTrail() : nullptr;
    if (root && PlayEffectOn(*root, WeaponEffectType::SecondTrail) && before)
        WeaponEffect::MoveEffectAndDestroy(*before);
}

void BloodSaw::UpdateWeapon(float deltaTime) {
    HeavyRoller::UpdateWeapon(deltaTime);
    if (IsMove())
        GetMovementsPhysics()->CheckIntersectionWithTankOverlap(
            GetPosition().GetFlat() +
            Vec2{IsMoveLeft ? -horizontalRayCastOffset : horizontalRayCastOffset, verticalRayCastOffset});
    const float x = GetPosition().x;
    if (IsMove() && (IsMoveLeft ? x <= _leftXPoint : x >= _rightXPoint))
        ChangeDirection();
}

void BloodSaw::ChangeDirection() {
    _affectedTanks.clear();
    if (++_currentTurnsCount > _totalTurnsCount)
        return DestroyTerrainActivity();
    IsMoveLeft = !IsMoveLeft;
    ShakeCamera();
}

void BloodSaw::OnCollision(const CollisionInfo& collision) {
    if (std::ranges::count(_affectedTanks, collision.tank))
        return;
    PlayEffect(WeaponEffectType::OnHit, collision.tank->GetCenterPoint());
    Hit(collision.tank);
    SetCollidePosition({});
    _affectedTanks.push_back(collision.tank);
}

// Some of it stays on the saw.
void BloodSaw::DestroyAnimalActivity() {
    if (_bloodEffect)
        WeaponEffect::MoveEffectAndDestroy(*_bloodEffect);
    _bloodEffect = PlayEffectOn(GetOwner(), WeaponEffectType::AdditionalEffect);
}

}
