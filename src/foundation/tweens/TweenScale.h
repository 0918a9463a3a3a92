#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Lets its object or another one grow and shrink.
class TweenScale : public Tweener {
    FIELDS(TweenScale, Tweener, beginScale, endScale, targetTransform)

public:
    Vec2 beginScale;
    Vec2 endScale = {1, 1};
    Ref<SceneObject> targetTransform;

    /// Scales an object from the size it has.
    static TweenScale& SetScale(SceneObject& object, Vec2 scale, float duration);

    Transform& GetTargetTransform() const;
    Vec2 GetCurrentScale() const { return GetTargetTransform().GetScale().GetFlat(); }
    void SetCurrentScale(Vec2 scale);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
