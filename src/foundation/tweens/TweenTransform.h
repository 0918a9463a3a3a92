#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Moves and rotates its object from one object to another, even if those two move in the meantime.
class TweenTransform : public Tweener {
    FIELDS(TweenTransform, Tweener, beginTransform, endTransform, ignoreZ, ignoreRotation)

public:
    Ref<SceneObject> beginTransform;
    Ref<SceneObject> endTransform;
    bool ignoreZ = false;         ///< If true, the object keeps the z coordinate that it has.
    bool ignoreRotation = false;  ///< If true, the object keeps the rotation of beginTransform.

    /// Moves an object to another one in "duration" seconds. The start moves along with the object, so it
    /// covers most of the way early, and then slows down.
    static TweenTransform& SetTransform(SceneObject& object, SceneObject& transform, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
