/*
 * Lets the base class make a whole step, then puts back the position and velocity of each frozen
 * axis, so that gravity can't build up speed there.
 */
#include "battle/weapons/flight/MovementsPhysicsFreeze.h"

namespace GameFlow {

COMPONENT(MovementsPhysicsFreeze)

void MovementsPhysicsFreeze::UpdatePosition(float deltaTime) {
    const Vec3 before = GetTransform().GetWorldPosition();
    const Vec2 speed = VelocityVector;
    MovementsPhysics::UpdatePosition(deltaTime);
    Vec3 position = GetTransform().GetWorldPosition();
    if (freezeMoving.x != 0) {
        position.x = before.x;
        VelocityVector.x = speed.x;
    }
    if (freezeMoving.y != 0) {
        position.y = before.y;
        VelocityVector.y = speed.y;
    }
    GetTransform().SetWorldPosition(position);
}

}
