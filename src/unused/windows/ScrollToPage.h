#pragma once

#include "engine/ui/ScrollView.h"

namespace GameFlow {

/// Lets a scroll view glide to one of its pages; there are two at least. The inner ones come to rest a little
/// earlier, by a share of the whole way.
void ScrollToPage(ScrollView& view, int page, int pages, float offset, float seconds);

}
