#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/windows/animations/SingleTweenAnimation.h"

namespace GameFlow {

/// Clicks when it is released over itself, unless it is disabled. It wraps the engine's Button, which draws
/// it:
///
///     +Shop: {base: TextButton, NormalButton: , /Label: Shop}
class NormalButton : public Component, public Touchable {
    FIELDS(NormalButton, Component, isIgnoreAudio, button, pointerDownAnimation, pointerUpAnimation)

public:
    Event<> OnClickButton;

    bool isIgnoreAudio = false;
    Ref<Button> button;                              ///< Unless set, that of its own object.
    Ref<SingleTweenAnimation> pointerDownAnimation;  ///< Moves it besides, or nothing.
    Ref<SingleTweenAnimation> pointerUpAnimation;    ///< The same.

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
