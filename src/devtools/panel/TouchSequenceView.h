#pragma once

#include "devtools/panel/TouchSequence.h"
#include "engine/debug/DebugPanel.h"

namespace GameFlow {

/// The six unseen buttons at the edge of the screen.
class TouchSequenceView {
public:
    engine::Event<Corner> ButtonClicked;

    explicit TouchSequenceView(engine::DebugPanel& panel) : _panel(panel) {}

    void SetButtonsInteractable(bool isInteractable);

    /// Lets the buttons shine for a moment.
    void PlayHintAnimation() { _panel.Blink(); }

    static int GetButtonsCount() { return int(engine::ValuesOf<Corner>().size()); }

    /// The button at a point, whose coordinates are shares of the screen.
    static std::optional<Corner> FindCorner(float x, float y);

private:
    engine::DebugPanel& _panel;
};

}
