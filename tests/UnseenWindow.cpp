#include "tests/UnseenWindow.h"

#include "engine/render/Viewer.h"

#include <GLES3/gl3.h>

#include <dlfcn.h>

namespace engine {

namespace {

bool isSeen = true;

}

UnseenWindow::UnseenWindow(int width, int height) : Window("Test", width, height) {
    isSeen = false;
}

UnseenWindow::~UnseenWindow() {
    isSeen = true;
}

Pixels UnseenWindow::Look(Game& game) const {
    isSeen = true;
    game.art.GetAtlas().Restore();
    Viewer::ShowAll(game.loop.GetScene(), game.painter, game.screen);
    Pixels pixels = Capture();
    isSeen = false;
    return pixels;
}

}

// These take the places of the driver's own functions.

#define DRIVERS(function) static const auto pass = reinterpret_cast<decltype(&function)>(dlsym(RTLD_NEXT, #function))

extern "C" void glDrawElements(GLenum mode, GLsizei count, GLenum type, const void* indices) {
    DRIVERS(glDrawElements);
    if (engine::isSeen)
        pass(mode, count, type, indices);
}

extern "C" void glTexImage2D(GLenum target, GLint level, GLint storage, GLsizei width, GLsizei height,
                             GLint border, GLenum format, GLenum type, const void* pixels) {
    constexpr int SmallPage = 256 * 256;
    DRIVERS(glTexImage2D);
    if (engine::isSeen || !pixels || width * height < SmallPage)
        pass(target, level, storage, width, height, border, format, type, pixels);
}
