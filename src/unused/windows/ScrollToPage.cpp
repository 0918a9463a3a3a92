/*
 * Turns a page number into a scroll position and moves there at an even speed from wherever the
 * view is.
 */
#include "unused/windows/ScrollToPage.h"

namespace GameFlow {

void ScrollToPage(ScrollView& view, int page, int pages, float offset, float seconds) {
    const int last = pages - 1;
    const bool isInside = page > 0 && page < last;
    // Page 1 of 5 with an offset of 0.05 stops at 0.25 - 0.05 = 0.2.
    const float goal = float(page) / float(last) - (isInside ? offset : 0);
    const auto scroll = [&view](float position) { view.SetNormalizedPosition(position); };
    Tween(view)
        .Value(view.GetNormalizedPosition(), goal, std::chrono::duration<double>(seconds), scroll)
        .Ease(Linear);
}

}
