#include "battle/weapons/kinds/shells/Horizon.h"

#include "battle/weapons/base/WeaponFlyType.h"

namespace GameFlow {

COMPONENT(Horizon)

namespace {

// The projectile falls where the ground is this much lower than at its start.
constexpr float FallDepth = 20;

}

void Horizon::StartMovingAction() {
    _startTerrainHeight = GetSurfacePosition(GetPosition().x).y;
    WeaponGeneralCollision::StartMovingAction();
}

void Horizon::UpdateWeapon(float deltaTime) {
    WeaponGeneralCollision::UpdateWeapon(deltaTime);
    if (_startTerrainHeight - GetSurfacePosition(GetPosition().x).y > FallDepth)
        SetWeaponFlyType(WeaponFlyType::PhysicalArc);
}

}
