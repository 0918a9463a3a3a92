#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow {

/// Raises an event and plays a sound at a click, except in the half second after another. Stands beside an
/// engine::Button, which draws the button and detects the clicks:
///
///     +Shop: {base: TextButton, NormalButton: , /Label: Shop}
class NormalButton : public Component, public Touchable {
    FIELDS(NormalButton, Component, isIgnoreAudio, button, pointerDownAnimation, pointerUpAnimation)

public:
    Event<> OnClickButton;

    bool isIgnoreAudio = false;
    Ref<Button> button;  ///< The button that is drawn. If null, the engine::Button of the same object.
    Ref<SingleTweenAnimation> pointerDownAnimation;  ///< The animation at each press. May be null.
    Ref<SingleTweenAnimation> pointerUpAnimation;    ///< The animation at each release. May be null.

    void SetInteractableButton(bool state);

    void OnCreate() override;
    void OnEnable() override;
    void OnPress(const Touch& touch) override;
    void OnRelease(const Touch& touch) override;
    void OnCancel() override { OnRelease({}); }

private:
    void ClickButton(Button& button);
};

}
