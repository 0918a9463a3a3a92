/*
 * Places the projectile on a tilted ellipse around _center in each physics step, without the path,
 * wind or collision search of the base class.
 */
#include "battle/weapons/flight/MovementsPhysicsAtomShot.h"

namespace GameFlow {

COMPONENT(MovementsPhysicsAtomShot)

void MovementsPhysicsAtomShot::SetCenter(Vec2 center) {
    _center = center;
    _startAngle = GetWeaponAngle() - 90;
}

void MovementsPhysicsAtomShot::UpdatePosition(float) {
    // The old stepAngle is used before it grows: with the defaults, the first step turns by 8
    // degrees, the next by 8.2.
    _currentAngle += std::exchange(stepAngle, stepAngle + angleIncreasingCoeff);
    const Vec2 onEllipse = Vec2{1, 0}.GetRotated(_currentAngle) * Vec2{xAxisLength, yAxisLength};
    const Vec3 before = GetTransform().GetWorldPosition();
    const Vec3 position = Vec3::From(_center + onEllipse.GetRotated(_startAngle), before.z);
    const Vec2 way = (position - before).GetFlat();
    GetTransform().SetWorldPosition(position);
    SetWeaponAngle(way.GetAngle());
}

}
