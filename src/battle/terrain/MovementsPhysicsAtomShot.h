#pragma once

#include "battle/terrain/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that circles around a point, faster and faster.
class MovementsPhysicsAtomShot : public MovementsPhysics {
    FIELDS(MovementsPhysicsAtomShot, MovementsPhysics, stepAngle, angleIncreasingCoeff, xAxisLength,
           yAxisLength)

public:
    float stepAngle = 8;                ///< Degrees that the projectile moves in a step.
    float angleIncreasingCoeff = 0.2f;  ///< Degrees by which stepAngle grows in each step.
    float xAxisLength = 300;            ///< Half the width of the ellipse.
    float yAxisLength = 100;            ///< Half the height of the ellipse.

    /// Starts to circle around a point. The x axis of the ellipse is at a right angle to the current flight.
    void SetCenter(Vec2 center);

    void UpdatePosition(float deltaTime) override;

private:
    Vec2 _center;
    float _startAngle = 0;
    float _currentAngle = 0;
};

}
