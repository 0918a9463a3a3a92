#include "battle/weapons/flight/MovementsPhysicsFreeze.h"

#include <cmath>

namespace GameFlow {

COMPONENT(MovementsPhysicsFreeze)

namespace {

// The projectile keeps its height only if at least this share of its speed is horizontal. Within 3 degrees of
// straight up it would hang in the air nearly for ever, so it falls instead.
constexpr float LeastShare = 0.052f;

}

void MovementsPhysicsFreeze::MovementStart(Vec2 from, Vec2 to) {
    _isSteep = std::abs(VelocityVector.x) < LeastShare * VelocityVector.GetLength();
    MovementsPhysics::MovementStart(from, to);
}

void MovementsPhysicsFreeze::UpdatePosition(float deltaTime) {
    const Vec3 before = GetTransform().GetWorldPosition();
    const Vec2 speed = VelocityVector;
    MovementsPhysics::UpdatePosition(deltaTime);
    Vec3 position = GetTransform().GetWorldPosition();
    if (freezeMoving.x != 0) {
        position.x = before.x;
        VelocityVector.x = speed.x;
    }
    if (freezeMoving.y != 0 && !_isSteep) {
        position.y = before.y;
        VelocityVector.y = speed.y;
    }
    GetTransform().SetWorldPosition(position);
}

}
