#pragma once

#include "devtools/panel/TouchSequence.h"
#include "engine/debug/DebugPanel.h"

namespace GameFlow {

/// The six invisible buttons of a TouchSequence.
class TouchSequenceView {
public:
    engine::Event<Corner> ButtonClicked;

    explicit TouchSequenceView(engine::DebugPanel& panel) : _panel(panel) {}

    void SetButtonsInteractable(bool isInteractable);

    void PlayHintAnimation() { _panel.Blink(); }  ///< Makes the buttons visible for a moment.

    static int GetButtonsCount() { return int(engine::ValuesOf<Corner>().size()); }

    /// Returns the button at a point. The coordinates go from 0 to 1 across the screen.
    static std::optional<Corner> FindCorner(float x, float y);

private:
    engine::DebugPanel& _panel;
};

}
