#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenPosition;

/// Lets the body of a tank hang back a little while the tank drives on a slope.
class TankOffset : public Component {
    FIELDS(TankOffset, Component, isNeedUpdateTankPoint, maxLeftOffsetPoint, maxRightOffsetPoint,
           tankOffsetPoint, offsetTweenPosition)

public:
    bool isNeedUpdateTankPoint = false;  ///< If false, the body doesn't hang back.
    /// Places of the body while the tank drives to the right or to the left on a vertical slope. On flatter
    /// slopes the body moves less.
    Ref<SceneObject> maxLeftOffsetPoint;
    Ref<SceneObject> maxRightOffsetPoint;
    Ref<SceneObject> tankOffsetPoint;  ///< The body of the tank.
    Ref<TweenPosition> offsetTweenPosition;

    /// Moves the body. Both positions are relative to the tank.
    void UpdateMovingPosition(const Vec3& begin, const Vec3& end, float duration) const;

    void OnStep() override;
};

}
