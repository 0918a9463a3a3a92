#pragma once

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that can dive through the ground, on an arc that leads down and out again.
class MovementsPhysicsInverseBouncer : public MovementsPhysics {
    FIELDS(MovementsPhysicsInverseBouncer, MovementsPhysics, xRadius, yRadius, stepAngle)

public:
    float xRadius = 500;
    float yRadius = 500;
    float stepAngle = 5;  ///< Degrees of the arc through which the projectile moves in a physics step.

    /// Starts the arc through the ground. startNormalAngle is the direction of the surface normal.
    void StartInGroundMovement(float startNormalAngle, bool isMovementToRight);

    void UpdatePosition(float deltaTime) override;

private:
    Vec2 GetPointOnArc() const;

    bool _isInGroundMoving = false;
    bool _isToRight = false;
    float _currentAngle = 0;
    Vec2 _offset;  // The centre of the arc through the ground.
};

}
