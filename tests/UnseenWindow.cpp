#include "tests/UnseenWindow.h"

#include "engine/render/Viewer.h"

#include <GLES3/gl3.h>

#include <dlfcn.h>
#include <gtest/gtest.h>
#include <SDL.h>

namespace engine {

UnseenWindow::UnseenWindow(int width, int height) : Window("Test", width, height) {
    Atlas::wantsPixels = false;
    // Loading the graphics driver takes longer than many tests, so the driver is kept for the next window.
    static const bool isKept = SDL_InitSubSystem(SDL_INIT_VIDEO) == 0 && SDL_GL_LoadLibrary(nullptr) == 0;
    EXPECT_TRUE(isKept) << SDL_GetError();
    SDL_FlushEvents(SDL_FIRSTEVENT, SDL_LASTEVENT);  // Drops SDL events of earlier tests.
}

UnseenWindow::~UnseenWindow() {
    Atlas::wantsPixels = true;
}

Pixels UnseenWindow::Look(Game& game) const {
    Atlas::wantsPixels = true;
    game.art.GetAtlas().Restore();
    Viewer::ShowAll(game.loop.GetScene(), game.painter, game.screen);
    Pixels pixels = Capture();
    Atlas::wantsPixels = false;
    return pixels;
}

}

// Replaces the OpenGL function that draws. Calls the original only when a test looks at the picture.
extern "C" void glDrawElements(GLenum mode, GLsizei count, GLenum type, const void* indices) {
    static const auto draw = reinterpret_cast<decltype(&glDrawElements)>(dlsym(RTLD_NEXT, "glDrawElements"));
    if (engine::Atlas::wantsPixels)
        draw(mode, count, type, indices);
}
