#pragma once

#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

class MainMenuState;

/// A panel that MainMenu shows beside the tank in a certain state.
class RightPanelState : public Component {
    FIELDS(RightPanelState, Component, state, rootObject, animation)

public:
    Ref<MainMenuState> state;
    Ref<SceneObject> rootObject;
    Ref<AnimationBase> animation;  ///< May be missing.

    virtual void Show();
    virtual void Hide();

    /// Called once, before the first frame.
    virtual void Initialize() {}
    void SetActive(bool active) { rootObject->SetActive(active); }

    void OnCreate() override;
    void OnStart() override { Initialize(); }
};

}
