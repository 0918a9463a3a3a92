/*
 * Adds a progress value and its maximum to a button, and shows both through one private redraw.
 */
#pragma once

#include "foundation/windows/buttons/UIButton.h"

namespace engine {
class Slider;
}

namespace GameFlow {

/// A UIButton with a progress bar and a text such as "3/10".
class UIButtonWithProgressBar : public UIButton {
    FIELDS(UIButtonWithProgressBar, UIButton, _unlockScroll, _scrollTextValue)

public:
    // Cuts off the fraction: 2.9 gives 2, while the bar still uses 2.9.
    int GetCurrentUnlockProgress() const { return int(_progress); }
    void SetCurrentUnlockProgress(float progress);
    int GetMaxProgress() const { return int(_maxProgress); }
    void SetMaxProgress(float maxProgress);

private:
    void Refresh();

    Ref<Slider> _unlockScroll;
    Ref<Text> _scrollTextValue;
    float _progress = 0;
    float _maxProgress = 1;
};

}
