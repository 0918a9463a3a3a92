/*
 * Moves a slice and reports to its SunriseCrater at two moments: PhysicActivity when the slice has
 * come back, and BeforeDestroyActions when it ends. A slice without a crater destroys itself in
 * PhysicActivity.
 */
#include "battle/weapons/kinds/underground/SunriseSlice.h"

#include "battle/weapons/flight/MovementsPhysics.h"
#include "battle/weapons/kinds/underground/SunriseCrater.h"

namespace GameFlow {

COMPONENT(SunriseSlice)

void SunriseSlice::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    ChangeMoveParametrs(0, 0, GetMovementsPhysics()->VelocityRatio * velocityRatioMultiplyerOnStart);
}

void SunriseSlice::SetActivationPosition(const Vec3& position) {
    SetActivatePosition(position);
    _activatePosition = position;
}

void SunriseSlice::UpdateWeapon(float deltaTime) {
    constexpr float Depth = 200;
    WeaponGeneral::UpdateWeapon(deltaTime);
    // With a stored height of 500 the slice counts as back below 300. Until SetActivationPosition
    // is called this check can't succeed.
    if (_activatePosition && GetPosition().y < _activatePosition->y - Depth)
        PhysicActivity();
}

void SunriseSlice::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    if (sunriseCrater)
        sunriseCrater->OnSunriseSliceActivate(*this);
    else
        SetNeedDestroy();
}

void SunriseSlice::BeforeDestroyActions() {
    if (sunriseCrater)
        sunriseCrater->OnSunriseSliceLost(*this);
}

}
