#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"
#include "foundation/windows/buttons/ButtonBase.h"

namespace GameFlow {

/// Clicks when it is released. One press in half a second counts, whichever buttons are pressed.
///
/// It stands beside the engine's Button, which draws it and lets it sink:
///
///     +Buy: {base: TextButton, SimpleButton: , /Label: BUY}
class SimpleButton : public ButtonBase {
    FIELDS(SimpleButton, ButtonBase, isNotPlaySound, pointerDownAnimation, pointerUpAnimation)

public:
    bool isNotPlaySound = false;
    Ref<SingleTweenAnimation> pointerDownAnimation;  ///< Moves it besides, or nothing.
    Ref<SingleTweenAnimation> pointerUpAnimation;    ///< The same.

    /// Whether it answers. One that does not looks like it.
    void SetInteractable(bool isInteractable);

    void OnPointerDown(const Touch& touch) override;
    void OnPointerUp(const Touch& touch) override;

    /// Somebody else took the finger, like a list that scrolls: no click.
    void OnCancel() override;

protected:
    void Rise();

private:
    bool _isPressed = false;
};

}
