#pragma once

#include "engine/Game.h"
#include "engine/render/Window.h"

namespace engine {

/// A window for tests, which draws a frame only when a test looks at it. Without a graphics chip, drawing
/// would take longer than all the rest of a test. Layout, fonts and skeletons are calculated as usual.
class UnseenWindow : public Window {
public:
    UnseenWindow(int width, int height);
    ~UnseenWindow();

    /// Paints the current frame, and returns its pixels.
    Pixels Look(Game& game) const;
};

}
