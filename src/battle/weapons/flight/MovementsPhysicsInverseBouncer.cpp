/*
 * Flies like the base class until StartInGroundMovement is called, then follows the arc around
 * _offset. Nothing here ends the arc, but a new call starts another at the current position.
 */
#include "battle/weapons/flight/MovementsPhysicsInverseBouncer.h"

namespace GameFlow {

COMPONENT(MovementsPhysicsInverseBouncer)

void MovementsPhysicsInverseBouncer::StartInGroundMovement(float startNormalAngle, bool isMovementToRight) {
    _isInGroundMoving = true;
    _isToRight = isMovementToRight;
    _currentAngle = startNormalAngle + 90;
    // Chosen so that the arc begins exactly at the projectile. On flat ground the normal is 90 and
    // _currentAngle 180, so the centre lies xRadius ahead, on either side.
    _offset = GetTransform().GetWorldPosition().GetFlat() - GetPointOnArc();
}

// Relative to the centre of the arc. A projectile that flies to the left follows the arc backwards.
Vec2 MovementsPhysicsInverseBouncer::GetPointOnArc() const {
    return Vec2{1, 0}.GetRotated(_currentAngle) * Vec2{xRadius, yRadius} * (_isToRight ? 1.0f : -1.0f);
}

void MovementsPhysicsInverseBouncer::UpdatePosition(float deltaTime) {
    if (!_isInGroundMoving)
        return MovementsPhysics::UpdatePosition(deltaTime);
    _currentAngle += _isToRight ? stepAngle : -stepAngle;
    GetTransform().SetWorldPosition(
        Vec3::From(_offset + GetPointOnArc(), GetTransform().GetWorldPosition().z));
    SetWeaponAngle(_currentAngle + 90);
}

}
