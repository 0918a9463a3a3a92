#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Turns its object or another one, relative to the parent, in degrees counter-clockwise. It takes the way
/// that is written down, not the shortest one.
class TweenRotation : public Tweener {
    FIELDS(TweenRotation, Tweener, beginRotation, endRotation, targetTransform)

public:
    float beginRotation = 0;
    float endRotation = 1;
    Ref<SceneObject> targetTransform;

    /// Turns an object from how it stands.
    static TweenRotation& SetRotation(SceneObject& object, float eulerAngle, float duration);

    Transform& GetTargetTransform() const;

    /// From 0 up to 360.
    float GetCurrentRotation() const { return GetTargetTransform().GetRotation(); }
    void SetCurrentRotation(float degrees) { GetTargetTransform().SetRotation(degrees); }

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
