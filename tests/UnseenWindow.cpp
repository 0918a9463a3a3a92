#include "tests/UnseenWindow.h"

#include "engine/render/Viewer.h"

#include <GLES3/gl3.h>

#include <dlfcn.h>

namespace engine {

namespace {

bool isSeen = true;

}

UnseenWindow::UnseenWindow(int width, int height) : Window("Test", width, height) {
    glEnable(GL_RASTERIZER_DISCARD);
    isSeen = false;
}

UnseenWindow::~UnseenWindow() {
    isSeen = true;
}

Pixels UnseenWindow::Look(Game& game) const {
    isSeen = true;
    game.art.GetAtlas().Restore();
    glDisable(GL_RASTERIZER_DISCARD);
    Viewer::ShowAll(game.loop.GetScene(), game.painter, game.screen);
    Pixels pixels = Capture();
    glEnable(GL_RASTERIZER_DISCARD);
    isSeen = false;
    return pixels;
}

}

/// Takes the place of the driver's own function.
extern "C" void glTexImage2D(GLenum target, GLint level, GLint storage, GLsizei width, GLsizei height, GLint border,
                             GLenum format, GLenum type, const void* pixels) {
    constexpr int SmallPage = 256 * 256;
    static const auto pass = reinterpret_cast<decltype(&glTexImage2D)>(dlsym(RTLD_NEXT, "glTexImage2D"));
    if (engine::isSeen || !pixels || width * height < SmallPage)
        pass(target, level, storage, width, height, border, format, type, pixels);
}
