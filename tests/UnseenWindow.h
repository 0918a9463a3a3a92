#pragma once

#include "engine/Game.h"
#include "engine/render/Viewer.h"
#include "engine/render/Window.h"

#include <GLES3/gl3.h>

namespace engine {

/// Nobody looks at most frames of a test, so they are never painted: that takes longer than all the rest
/// where there is no graphics chip. All that a frame asks of its drawings, fonts and skeletons happens as
/// always.
class UnseenWindow : public Window {
public:
    UnseenWindow(int width, int height) : Window("Test", width, height) { glEnable(GL_RASTERIZER_DISCARD); }

    /// Paints the present frame.
    Pixels Look(Game& game) const {
        glDisable(GL_RASTERIZER_DISCARD);
        Viewer::ShowAll(game.loop.GetScene(), game.painter, game.screen);
        Pixels pixels = Capture();
        glEnable(GL_RASTERIZER_DISCARD);
        return pixels;
    }
};

}
