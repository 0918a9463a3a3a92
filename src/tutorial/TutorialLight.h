#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A light behind the control that the player should touch.
class TutorialLight : public Component {
    FIELDS(TutorialLight, Component)

public:
    /// Moves the light behind a control and fits its size. The light's parent must be a Rectangle.
    void ShineBehind(SceneObject& control);

    void OnAfterFrame() override;

private:
    Ref<SceneObject> _control;
};

}
