#pragma once

#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Gives a grid two columns if it is scrolled up and down, or two rows if it is scrolled to the side. They
/// fill the content of the scroll view, except for a small rim.
class AdaptiveGridLayout : public Component {
    FIELDS(AdaptiveGridLayout, Component, scrollRect, gridLayout, content)

public:
    Ref<ScrollView> scrollRect;
    Ref<Grid> gridLayout;
    Ref<Rectangle> content;

    void OnStart() override;
};

}
