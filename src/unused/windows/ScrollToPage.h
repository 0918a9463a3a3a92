#pragma once

#include "engine/ui/ScrollView.h"

namespace GameFlow {

/// Scrolls to a page of a scroll view, which must have at least two pages. The offset is subtracted from the
/// scroll position (0 to 1) of each page except the first and the last.
void ScrollToPage(ScrollView& view, int page, int pages, float offset, float seconds);

}
