#pragma once

#include "engine/Game.h"
#include "engine/render/Window.h"

namespace engine {

/// Nobody looks at most frames of a test, so they are never painted, and the graphics chip gets no pages of
/// drawings: that takes longer than all the rest where there is no such chip. All that a frame asks of its
/// drawings, fonts and skeletons happens as always.
class UnseenWindow : public Window {
public:
    UnseenWindow(int width, int height);
    ~UnseenWindow();

    /// Paints the current frame.
    Pixels Look(Game& game) const;
};

}
