#include "battle/weapons/kinds/shells/Horizon.h"

namespace GameFlow {

COMPONENT(Horizon)

void Horizon::StartMovingAction() {
    _startHeight = GetSurfacePosition(GetPosition().x).y;
    WeaponGeneralCollision::StartMovingAction();
}

void Horizon::UpdateWeapon(float deltaTime) {
    WeaponGeneralCollision::UpdateWeapon(deltaTime);
    if (_startHeight - GetSurfacePosition(GetPosition().x).y > lowerGround)
        SetWeaponFlyType(WeaponFlyType::PhysicalArc);
}

}
