#pragma once

#include "engine/ui/ScrollView.h"

namespace GameFlow {

/// Scrolls to a page of a scroll view, which must have at least two pages. The offset corrects where the view
/// stops at the pages between the first and the last: it is subtracted from their scroll positions, which go
/// from 0 to 1.
void ScrollToPage(ScrollView& view, int page, int pages, float offset, float seconds);

}
