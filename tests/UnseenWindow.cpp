#include "tests/UnseenWindow.h"

#include "engine/render/Viewer.h"

#include <GLES3/gl3.h>

#include <dlfcn.h>
#include <SDL_events.h>

namespace engine {

namespace {

bool isSeen = true;

}

UnseenWindow::UnseenWindow(int width, int height) : Window("Test", width, height) {
    isSeen = false;
    SDL_FlushEvent(SDL_QUIT);  // A test before may have closed its game.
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

namespace {

template<typename Function>
Function* FindDriver(Function&, const char* name) {
    return reinterpret_cast<Function*>(dlsym(RTLD_NEXT, name));
}

}

// These take the places of the driver's own functions.

extern "C" void glDrawElements(GLenum mode, GLsizei count, GLenum type, const void* indices) {
    static const auto pass = FindDriver(glDrawElements, "glDrawElements");
    if (engine::isSeen)
        pass(mode, count, type, indices);
}

extern "C" void glTexImage2D(GLenum target, GLint level, GLint storage, GLsizei width, GLsizei height,
                             GLint border, GLenum format, GLenum type, const void* pixels) {
    constexpr int SmallPage = 256 * 256;  // Not from an atlas: nobody would read it again.
    static const auto pass = FindDriver(glTexImage2D, "glTexImage2D");
    if (engine::isSeen || !pixels || width * height < SmallPage)
        pass(target, level, storage, width, height, border, format, type, pixels);
}
