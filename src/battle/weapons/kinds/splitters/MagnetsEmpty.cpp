/*
 * Works out a piece's place in the fan at the start. That place first sets its speed and later
 * decides which way it turns on activation.
 */
#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

#include "battle/weapons/flight/MovementsPhysics.h"
#include <cstdlib>

namespace GameFlow {

COMPONENT(MagnetsEmpty)

void MagnetsEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    SetSpeedForSpawnedObjects();
}

void MagnetsEmpty::SetSpeedForSpawnedObjects() {
    // Without a parent the place stays 0 and the speed is unchanged.
    if (!ParentWeapon)
        return;
    // Pieces count from 1. With 5 pieces, number 3 gets 3 - 2 - 1 = 0, and the speed factors are
    // 1.3, 1.4, 1.5, 1.4 and 1.3.
    _placeInFan = DivideNumber - int(ParentWeapon->GetEmittedObjects().size()) / 2 - 1;
    const float share = maxIncreaseSpeedCoef - increaseSpeedStep * float(std::abs(_placeInFan));
    GetMovementsPhysics()->SetVelocity(GetVelocity() * share);
}

void MagnetsEmpty::PhysicActivity() {
    // With the default of -35, pieces on the left get -180 + 35 = -145 degrees.
    const float aside = _placeInFan > 0 ? afterActivateAngle : -180 - afterActivateAngle;
    ChangeMoveParametrs(_placeInFan == 0 ? -90 : aside, 0, 0.7f);
    actionType = WeaponActionType::None;
}

void MagnetsEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    Burst();
    ShakeCamera(DivideNumber == 1 ? CameraShakeType::EasyShake : CameraShakeType::MediumShake);
}

}
