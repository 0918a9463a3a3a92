#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Lets it dawn or get dark: changes the light in which all cameras of the scene see the world.
class TweenAmbientLight : public Tweener {
    FIELDS(TweenAmbientLight, Tweener, beginColor, endColor)

public:
    Color beginColor;
    Color endColor;

    /// From the present light on. The object only carries the tween.
    static TweenAmbientLight& SetGlobalAmbientColor(SceneObject& object, Color color, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
