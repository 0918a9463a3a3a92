#include "battle/weapons/kinds/underground/SunriseSlice.h"

#include "battle/terrain/MovementsPhysics.h"
#include "battle/weapons/kinds/underground/SunriseCrater.h"

namespace GameFlow {

COMPONENT(SunriseSlice)

void SunriseSlice::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    ChangeMoveParametrs(0, 0, GetMovementsPhysics()->VelocityRatio * velocityRatioMultiplyerOnStart);
}

void SunriseSlice::UpdateWeapon(float deltaTime) {
    constexpr float Depth = 200;
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (GetPosition().y < ParentWeaponCachedPosition.y - Depth && !IsNeedDestroy())
        PhysicActivity();
}

void SunriseSlice::PhysicActivity() {
    _isHome = true;
    SetNeedDestroy();
}

void SunriseSlice::BeforeDestroyActions() {
    if (sunriseCrater)
        sunriseCrater->OnSunriseSliceActivate(_isHome);
}

}
