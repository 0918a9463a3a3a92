#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenPosition;

/// Lets the body of a tank hang back a little while it drives up or down a slope.
class TankOffset : public Component {
    FIELDS(TankOffset, Component, isNeedUpdateTankPoint, maxLeftOffsetPoint, maxRightOffsetPoint,
           tankOffsetPoint, offsetTweenPosition)

public:
    bool isNeedUpdateTankPoint = false;
    Ref<SceneObject> maxLeftOffsetPoint;     ///< Where the body is while it drives to the right up a wall,
    Ref<SceneObject> maxRightOffsetPoint;    ///< and to the left.
    Ref<SceneObject> tankOffsetPoint;        ///< What moves,
    Ref<TweenPosition> offsetTweenPosition;  ///< and by what.

    /// Moves the body from one place to another, as seen from the tank.
    void UpdateMovingPosition(const Vec3& begin, const Vec3& end, float duration) const;

    void OnStep() override;
};

}
