#pragma once

#include "engine/Game.h"
#include "engine/render/Window.h"

namespace engine {

/// A window for tests, which paints a frame only when a test looks at it, and loads no drawings into the
/// graphics chip before. On machines without such a chip, painting would take longer than all the rest of a
/// test. The layout, fonts and skeletons of all frames are calculated as usual.
class UnseenWindow : public Window {
public:
    UnseenWindow(int width, int height);
    ~UnseenWindow();

    /// Paints the current frame, and returns its pixels.
    Pixels Look(Game& game) const;
};

}
