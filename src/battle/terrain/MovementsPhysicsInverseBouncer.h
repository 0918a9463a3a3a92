#pragma once

#include "battle/terrain/MovementsPhysics.h"

namespace GameFlow {

/// Flies until its weapon sends it through the ground. Then it follows an arc that leads down and out again.
class MovementsPhysicsInverseBouncer : public MovementsPhysics {
    FIELDS(MovementsPhysicsInverseBouncer, MovementsPhysics, xRadius, yRadius, stepAngle)

public:
    float xRadius = 500;
    float yRadius = 500;
    float stepAngle = 5;  ///< Degrees in a step.

    /// Dives in where the ground looks to this angle.
    void StartInGroundMovement(float startNormalAngle, bool isMovementToRight);

    void UpdatePosition(float deltaTime) override;

private:
    Vec2 GetPointOnArc() const;

    bool _isInGroundMoving = false;
    bool _isToRight = false;
    float _currentAngle = 0;
    Vec2 _offset;  // From the middle of the arc, if it were at the origin.
};

}
