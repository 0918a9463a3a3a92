#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the scale of an object.
class TweenScale : public Tweener {
    FIELDS(TweenScale, Tweener, beginScale, endScale, targetTransform)

public:
    Vec2 beginScale;
    Vec2 endScale = {1, 1};
    Ref<SceneObject> targetTransform;  ///< The object to scale. If null, the object of the tween.

    /// Scales an object from its current scale. The duration is in seconds.
    static TweenScale& SetScale(SceneObject& object, Vec2 scale, float duration);

    Transform& GetTargetTransform() const;
    Vec2 GetCurrentScale() const { return GetTargetTransform().GetScale().GetFlat(); }
    void SetCurrentScale(Vec2 scale);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
