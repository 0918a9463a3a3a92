#include "battle/weapons/kinds/splitters/MiniV.h"

#include "battle/terrain/MovementsPhysics.h"
#include <cmath>

namespace GameFlow {

COMPONENT(MiniV)

void MiniV::PhysicActivity() {
    SetWeaponFlyType(WeaponFlyType::PhysicalArc);
    _isBending = true;
    actionType = WeaponActionType::None;
}

// No farther than straight down.
void MiniV::UpdateWeapon(float deltaTime) {
    MagnetsEmpty::UpdateWeapon(deltaTime);
    const float fromDown = std::remainder(GetVelocityAngle() + 90, 360.0f);
    const float turn = stepAngleChange * 60 * deltaTime;
    if (_isBending && std::abs(fromDown) > turn)
        ChangeMoveParametrs(GetVelocityAngle() + (fromDown > 0 ? -turn : turn), GetVelocity());
}

}
