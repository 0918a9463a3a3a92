#pragma once

#include "engine/ui/ScrollView.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets words that are longer than their place run through it, again and again.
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
