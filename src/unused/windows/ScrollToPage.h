#pragma once

#include "engine/ui/ScrollView.h"

namespace GameFlow {

/// Scrolls to a page of a scroll view. There must be at least two pages. The offset moves the resting
/// positions of the inner pages towards the start, by this share of the distance from the first page to the
/// last.
void ScrollToPage(ScrollView& view, int page, int pages, float offset, float seconds);

}
