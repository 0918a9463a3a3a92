#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Changes the light of all cameras in the scene, for dawn or nightfall.
class TweenAmbientLight : public Tweener {
    FIELDS(TweenAmbientLight, Tweener, beginColor, endColor)

public:
    Color beginColor;
    Color endColor;

    /// Changes the light of the whole scene from its current colour. The duration is in seconds. Adds the
    /// tween to the object.
    static TweenAmbientLight& SetGlobalAmbientColor(SceneObject& object, Color color, float duration);

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
