#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Moves its object. The positions are relative to the parent.
class TweenPosition : public Tweener {
    FIELDS(TweenPosition, Tweener, beginPosition, endPosition, useAbsolutePosValues, needRecalculatePositions)

public:
    Vec3 beginPosition;
    Vec3 endPosition = {1, 1, 1};
    /// If true, SizeHelper adapts the positions to the size of the screen.
    bool needRecalculatePositions = false;
    /// If true, the positions are neither adapted nor doubled for drawings of double size (Retina::isOn).
    bool useAbsolutePosValues = false;

    /// Moves an object from its current position. The duration is in seconds.
    static TweenPosition& SetPosition(SceneObject& object, const Vec3& position, float duration);

    void OnCreate() override;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
