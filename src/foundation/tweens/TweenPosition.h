#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Moves its object, relative to the parent.
class TweenPosition : public Tweener {
    FIELDS(TweenPosition, Tweener, beginPosition, endPosition, useAbsolutePosValues, needRecalculatePositions)

public:
    Vec3 beginPosition;
    Vec3 endPosition = {1, 1, 1};
    bool needRecalculatePositions = false;  ///< They were written for the usual screen; see SizeHelper.
    bool useAbsolutePosValues = false;      ///< No, they stay as they are.

    /// Moves an object from where it is.
    static TweenPosition& SetPosition(SceneObject& object, const Vec3& position, float duration);

    void OnCreate() override;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
