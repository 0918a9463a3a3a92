#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Rotates an object, relative to its parent. Angles are in degrees, counter-clockwise. From 0 to 350 the
/// object turns by 350 degrees, and not by 10 in the other direction.
class TweenRotation : public Tweener {
    FIELDS(TweenRotation, Tweener, beginRotation, endRotation, targetTransform)

public:
    float beginRotation = 0;
    float endRotation = 1;
    Ref<SceneObject> targetTransform;  ///< The object to rotate. If null, the object of the tween.

    /// Rotates an object from its current angle. The duration is in seconds.
    static TweenRotation& SetRotation(SceneObject& object, float eulerAngle, float duration);

    Transform& GetTargetTransform() const;

    /// The current angle, from 0 up to 360 degrees.
    float GetCurrentRotation() const { return GetTargetTransform().GetRotation(); }
    void SetCurrentRotation(float degrees) { GetTargetTransform().SetRotation(degrees); }

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
