#pragma once

#include "engine/ui/Leavable.h"
#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The dark area around a popup. A tap there, Escape or the back button does the same as its close button.
class PopupShade : public Component, public Touchable, public engine::Leavable {
    FIELDS(PopupShade, Component, cross, ignoresTaps)

public:
    Ref<SceneObject> cross;  ///< The popup's close button. Null if the player must choose another button.
    /// If true, taps on the shade do nothing: for important questions that a tap by mistake must not answer.
    bool ignoresTaps = false;

    void OnBack() override { PressCross(); }
    void OnPress(const Touch&) override;
    void OnRelease(const Touch& touch) override;

private:
    bool HasCross() const;
    void PressCross() const;

    bool _isPressed = false;
};

}
