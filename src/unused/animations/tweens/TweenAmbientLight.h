#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the light of all cameras in the scene, for dawn or nightfall.
class TweenAmbientLight : public Tweener {
    FIELDS(TweenAmbientLight, Tweener, beginColor, endColor)

public:
    Color beginColor;
    Color endColor;

    /// Adds a tween from the current colour of the light. The duration is in seconds.
    static TweenAmbientLight& SetGlobalAmbientColor(SceneObject& object, Color color, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
