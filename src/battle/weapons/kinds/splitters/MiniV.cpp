/*
 * Picks a turning direction on activation and applies it in every later update.
 */
#include "battle/weapons/kinds/splitters/MiniV.h"

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

COMPONENT(MiniV)

void MiniV::PhysicActivity() {
    SetWeaponFlyType(WeaponFlyType::PhysicalArc);
    // Both signs lead downwards: a piece flying left at 150 degrees turns up to 157, and one
    // flying right at 30 turns down to 23.
    _rotateDirection = GetVelocityVector().x < 0 ? 1 : -1;
    actionType = WeaponActionType::None;
}

void MiniV::UpdateWeapon(float deltaTime) {
    MagnetsEmpty::UpdateWeapon(deltaTime);
    if (_rotateDirection != 0)
        ChangeMoveParametrs(GetVelocityAngle() + stepAngleChange * _rotateDirection * deltaTime * 60);
}

}
