#pragma once

#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

class MainMenuState;

/// What the older menu shows beside the tank as long as a state is active.
class RightPanelState : public Component {
    FIELDS(RightPanelState, Component, state, rootObject, animation)

public:
    Ref<MainMenuState> state;
    Ref<SceneObject> rootObject;
    Ref<AnimationBase> animation;  ///< Lets it come in, or nothing.

    virtual void Show();
    virtual void Hide();

    /// Before its first frame.
    virtual void Initialize() {}
    void SetActive(bool active) { rootObject->SetActive(active); }

    void OnCreate() override;
    void OnStart() override { Initialize(); }
};

}
