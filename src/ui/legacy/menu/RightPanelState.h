#pragma once

#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

class MainMenuState;

/// A panel that the older menu shows beside the tank while the menu is in a certain state.
class RightPanelState : public Component {
    FIELDS(RightPanelState, Component, state, rootObject, animation)

public:
    Ref<MainMenuState> state;
    Ref<SceneObject> rootObject;
    Ref<AnimationBase> animation;  ///< The animation with which the panel appears. May be missing.

    virtual void Show();
    virtual void Hide();

    /// Prepares the panel. Called once, before the first frame.
    virtual void Initialize() {}
    void SetActive(bool active) { rootObject->SetActive(active); }

    void OnCreate() override;
    void OnStart() override { Initialize(); }
};

}
