#pragma once

#include "battle/weapons/flight/MovementsPhysics.h"

namespace GameFlow {

/// The flight of a projectile that circles around a point, faster and faster.
class MovementsPhysicsAtomShot : public MovementsPhysics {
    FIELDS(MovementsPhysicsAtomShot, MovementsPhysics, stepAngle, angleIncreasingCoeff, xAxisLength,
           yAxisLength)

public:
    float stepAngle = 8;  ///< Degrees that the projectile moves on its ellipse in the next physics step.
    /// In each physics step the projectile moves by this many degrees more than in the step before.
    float angleIncreasingCoeff = 0.2f;
    float xAxisLength = 300;  ///< Half the width of the ellipse on which the projectile flies.
    float yAxisLength = 100;  ///< Half the height of the ellipse on which the projectile flies.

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
