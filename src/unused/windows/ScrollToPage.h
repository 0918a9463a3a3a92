#pragma once

#include "engine/ui/ScrollView.h"

namespace GameFlow {

/// Scrolls to one of at least two pages. The offset corrects where the view stops at pages between the first
/// and the last: it is subtracted from their scroll positions, which go from 0 to 1.
void ScrollToPage(ScrollView& view, int page, int pages, float offset, float seconds);

}
