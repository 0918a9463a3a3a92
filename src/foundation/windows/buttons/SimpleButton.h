#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"
#include "foundation/windows/buttons/ButtonBase.h"

namespace GameFlow {

/// A button that raises onClick when the finger is lifted, even outside of the button. After a press, all
/// presses of any button are ignored for half a second.
///
/// The component stands beside an engine::Button, which draws the button and its movement:
///
///     +Buy: {base: TextButton, SimpleButton: , /Label: BUY}
class SimpleButton : public ButtonBase {
    FIELDS(SimpleButton, ButtonBase, isNotPlaySound, pointerDownAnimation, pointerUpAnimation)

public:
    bool isNotPlaySound = false;
    Ref<SingleTweenAnimation> pointerDownAnimation;  ///< The animation at each press. May be null.
    Ref<SingleTweenAnimation> pointerUpAnimation;    ///< The animation at each release. May be null.

    /// Sets whether the button can be pressed. If not, it is drawn as disabled.
    void SetInteractable(bool isInteractable);

    void OnPointerDown(const Touch& touch) override;
    void OnPointerUp(const Touch& touch) override;

    /// Ends a press without a click, when something else takes the touch, such as a list that scrolls.
    void OnCancel() override;

protected:
    void Rise();

private:
    bool _isPressed = false;
};

}
