/*
 * Drives a HeavyRoller to and fro between two surface points. StartMovingAction computes both
 * points from movingDistance, so the level must be applied before it. UpdateWeapon lets the base
 * class roll first and then calls ChangeDirection at the point ahead, which either turns the saw
 * or explodes it.
 */
#include "battle/weapons/kinds/rollers/BloodSaw.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "battle/weapons/kinds/rollers/BloodSawUpgradeSettings.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(BloodSaw)

void BloodSaw::WeaponLevelActivity() {
    HeavyRoller::WeaponLevelActivity();
    // This comes after the base call, which sets movingDistance itself. Without the settings
    // component that distance stays, and with zero turns the saw explodes at the first point that
    // it reaches.
    if (const auto* settings = GetOwner().Find<BloodSawUpgradeSettings>()) {
        _totalTurnsCount = settings->GetSettings(GetWeaponLevel()).turnsCount;
        movingDistance = settings->GetSettings(GetWeaponLevel()).movingDistance;
    }
}

void BloodSaw::StartMovingAction() {
    HeavyRoller::StartMovingAction();
    const TerrainBase& ground = GetGround();
    _leftXPoint = ground.GetRoutIndex(std::max(GetPosition().x - movingDistance, ground.leftBorder));
    _rightXPoint = ground.GetRoutIndex(GetPosition().x + movingDistance);
    PlayAudio(WeaponSoundType::AdditionalSound);
}

void BloodSaw::PhysicActivity() {
    ClearTrail();  // On the ground, the saw has a different trail than in the air.
    PlayEffectOn(GetTrailRoot(), WeaponEffectType::SecondTrail);
    HeavyRoller::PhysicActivity();
    mustNotCameraFollow = false;
    SetCollidePosition({});
}

void BloodSaw::SetMoveLeft(bool isMoveLeft) {
    // The old direction is compared before the base call overwrites it.
    if (isMoveLeft != IsMoveLeft())
        _currentRayOffset = {isMoveLeft ? -horizontalRayCastOffset : horizontalRayCastOffset,
                             verticalRayCastOffset};
    HeavyRoller::SetMoveLeft(isMoveLeft);
}

void BloodSaw::UpdateWeapon(float deltaTime) {
    HeavyRoller::UpdateWeapon(deltaTime);
    // The base class checks at the middle of the saw; this second check is for its front edge.
    if (IsMove())
        GetMovementsPhysics()->CheckIntersectionWithTankOverlap(GetPosition().GetFlat() + _currentRayOffset);
    if (IsMove() && (IsMoveLeft() ? CurrentRoutIndex <= _leftXPoint : CurrentRoutIndex >= _rightXPoint))
        ChangeDirection();
}

void BloodSaw::ChangeDirection() {
    // Forgetting the tanks here lets the saw hit them again on its next way. With two turns, the
    // first and second arrival turn it back, and the third makes the count 3 and ends it.
    _affectedTanks.clear();
    if (++_currentTurnsCount > _totalTurnsCount) {
        DestroyTerrainActivity();
        return SetNeedDestroy();
    }
    SetMoveLeft(!IsMoveLeft());
}

void BloodSaw::DestroyTerrainActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

void BloodSaw::OnCollision(const CollisionInfo& collision) {
    // Unlike the base version, this doesn't call DestroyTerrainActivity, so the saw rolls on after
    // hitting a tank.
    if (!std::ranges::count(_affectedTanks, collision.tank)) {
        Hit(collision.tank);
        _affectedTanks.push_back(collision.tank);
    }
    SetCollidePosition({});
}

// Shows some of an animal's fluff on the saw that has hit it.
void BloodSaw::DestroyAnimalActivity() {
    // The effect of the previous animal is removed first, so that effects don't pile up on the
    // saw.
    if (_bloodEffect)
        WeaponEffect::MoveEffectAndDestroy(*_bloodEffect);
    _bloodEffect = PlayEffectOn(GetTrailRoot(), WeaponEffectType::AdditionalEffect);
}

}
