#pragma once

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that circles around a point, faster and faster.
class MovementsPhysicsAtomShot : public MovementsPhysics {
    FIELDS(MovementsPhysicsAtomShot, MovementsPhysics, stepAngle, angleIncreasingCoeff, xAxisLength,
           yAxisLength)

public:
    float stepAngle = 8;  ///< Degrees that the projectile moves on its ellipse in the next physics step.
    float angleIncreasingCoeff = 0.2f;  ///< Is added to stepAngle in each physics step.
    float xAxisLength = 300;            ///< Half the width of the ellipse.
    float yAxisLength = 100;            ///< Half the height of the ellipse.

    /// Sets the point around which the projectile circles. The x axis of the ellipse is at a right angle to
    /// the current flight.
    void SetCenter(Vec2 center);

    void UpdatePosition(float deltaTime) override;

private:
    Vec2 _center;
    float _startAngle = 0;
    float _currentAngle = 0;
};

}
