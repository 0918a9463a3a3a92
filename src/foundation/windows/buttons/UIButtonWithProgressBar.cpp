/*
 * Stores the progress and its maximum, and redraws the bar and the text after a change of either.
 */
#include "foundation/windows/buttons/UIButtonWithProgressBar.h"

#include "engine/ui/Slider.h"

namespace GameFlow {

COMPONENT(UIButtonWithProgressBar)

void UIButtonWithProgressBar::SetCurrentUnlockProgress(float progress) {
    _progress = progress;
    Refresh();
}

void UIButtonWithProgressBar::SetMaxProgress(float maxProgress) {
    _maxProgress = maxProgress;
    Refresh();
}

void UIButtonWithProgressBar::Refresh() {
    // A maximum of 0 or less gives an empty bar instead of a division by zero.
    _unlockScroll->SetValue(_maxProgress > 0 ? _progress / _maxProgress : 0);
    _scrollTextValue->SetText(std::to_string(GetCurrentUnlockProgress()) + "/" +
                              std::to_string(GetMaxProgress()));
}

}
