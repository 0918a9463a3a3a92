#pragma once

#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Arranges a grid in two columns if it scrolls vertically, or in two rows if it scrolls horizontally. The
/// cells fill the content of the scroll view, except for a small margin.
class AdaptiveGridLayout : public Component {
    FIELDS(AdaptiveGridLayout, Component, scrollRect, gridLayout, content)

public:
    Ref<ScrollView> scrollRect;
    Ref<Grid> gridLayout;
    Ref<Rectangle> content;

    void OnStart() override;
};

}
