#include "battle/weapons/kinds/strikes/PlaneBombingDivide.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(PlaneBombingDivide)

namespace {

constexpr float ACTIVATION_POSITION_DELAY = 60;  // The first bomb drops this far before the marked place.

}

void PlaneBombingDivide::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    SetStartParameters();
}

void PlaneBombingDivide::SetStartParameters() {
    const Vec3 mark = ParentWeaponCachedPosition;
    _isPlaneRotated = tankOwner && tankOwner->GetTransform().GetWorldPosition().x > mark.x;
    const float start = mark.x + (_isPlaneRotated ? -xOffset : xOffset);
    SetPosition(
        {std::clamp(start, GetGround().leftWeaponBorder, GetGround().rightWeaponBorder), yPosition, mark.z});
    ChangeMoveParametrs(TurnAngle(angle), 0, velocityRatio);
}

float PlaneBombingDivide::TurnAngle(float angle) const {
    return _isPlaneRotated ? 180 - angle : 360 + angle;
}

void PlaneBombingDivide::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    const float way = (GetPosition().x - ParentWeaponCachedPosition.x) * (_isPlaneRotated ? -1.0f : 1.0f);
    if (way >= -ACTIVATION_POSITION_DELAY && !std::exchange(_hasBeenActivated, true))
        ActivationActivity();
}

// Follows the plane with the camera only until the last bomb falls.
void PlaneBombingDivide::ChildEmitAction(WeaponGeneral& child) {
    mustNotCameraFollow |= child.DivideNumber == int(GetEmittedObjects().size());
}

// Makes the plane drop its bombs. It flies on meanwhile.
void PlaneBombingDivide::BurstFireActivity() {
    WeaponGeneral::BurstFireActivity();
    IsDisablePhysic = false;
}

}
