#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

/// An arrow that says "You are here".
class PlayerMarker : public Component {
    FIELDS(PlayerMarker, Component, showAnimation, arrow)

public:
    Ref<AnimationBase> showAnimation;
    Ref<SceneObject> arrow;

    void Show();

    // These functions do nothing: the arrow stays where it is.
    void Hide() {}
    void ChangePosition(int /*index*/) {}
};

}
