#pragma once

#include "engine/ui/ScrollView.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Scrolls a text that is too long for its box, again and again.
class TextScroller : public Component {
    FIELDS(TextScroller, Component, _scrollRect)

public:
    void ScrollingText();

    void OnEnable() override { ScrollingText(); }
    void OnDisable() override { _sequence.Kill(); }

private:
    Ref<ScrollView> _scrollRect;
    TweenHandle _sequence;
};

}
