/*
 * Moves the view from position 0 to 1 in five seconds, over and over.
 */
#include "unused/windows/TextScroller.h"

namespace GameFlow {

COMPONENT(TextScroller)

void TextScroller::ScrollingText() {
    // A second call must not leave two tweens moving the same view.
    _sequence.Kill();
    const auto scroll = [view = _scrollRect.Get()](float share) { view->SetNormalizedPosition(share); };
    _sequence = Tween(*_scrollRect).Value(0.0f, 1.0f, 5s, scroll).Ease(Linear).Repeat();
}

}
