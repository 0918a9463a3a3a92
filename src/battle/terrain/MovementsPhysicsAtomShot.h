#pragma once

#include "battle/terrain/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that circles around a point, faster and faster.
class MovementsPhysicsAtomShot : public MovementsPhysics {
    FIELDS(MovementsPhysicsAtomShot, MovementsPhysics, stepAngle, angleIncreasingCoeff, xAxisLength,
           yAxisLength)

public:
    float stepAngle = 8;  ///< Degrees that the projectile moves on the ellipse in a physics step.
    float angleIncreasingCoeff = 0.2f;  ///< Degrees by which stepAngle grows in each physics step.
    float xAxisLength = 300;            ///< Half the width of the ellipse on which the projectile flies.
    float yAxisLength = 100;            ///< Half the height of the ellipse on which the projectile flies.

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
