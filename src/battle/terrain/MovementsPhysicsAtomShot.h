#pragma once

#include "battle/terrain/MovementsPhysics.h"

namespace GameFlow {

/// Circles around a place, faster and faster.
class MovementsPhysicsAtomShot : public MovementsPhysics {
    FIELDS(MovementsPhysicsAtomShot, MovementsPhysics, stepAngle, angleIncreasingCoeff, xAxisLength,
           yAxisLength)

public:
    float stepAngle = 8;                ///< Degrees in a step,
    float angleIncreasingCoeff = 0.2f;  ///< and so many more in each next one.
    float xAxisLength = 300;            ///< Half of its ellipse.
    float yAxisLength = 100;

    /// Begins to circle there. The ellipse is tilted like its way to the first point.
    void SetCenter(Vec2 center);

    void UpdatePosition(float deltaTime) override;

private:
    Vec2 _center;
    float _startAngle = 0;
    float _currentAngle = 0;
};

}
