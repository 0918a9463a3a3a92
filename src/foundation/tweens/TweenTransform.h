#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Brings its object from one object to another, wherever these move meanwhile.
class TweenTransform : public Tweener {
    FIELDS(TweenTransform, Tweener, beginTransform, endTransform, ignoreZ, ignoreRotation)

public:
    Ref<SceneObject> beginTransform;
    Ref<SceneObject> endTransform;
    bool ignoreZ = false;         ///< It keeps its depth.
    bool ignoreRotation = false;  ///< It stands like the first object all the way.

    /// Brings an object to another one. It goes a share of the rest of its way each time, and so starts
    /// quickly and arrives softly.
    static TweenTransform& SetTransform(SceneObject& object, SceneObject& transform, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
