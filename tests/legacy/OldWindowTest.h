#pragma once

#include "app/ShowTemplate.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"

namespace GameFlow {

/// A test with a game that shows one window or part of the older interface.
class OldWindowTest : public GameTest {
protected:
    /// Waits for so many frames: most windows have arrived after a second.
    template<typename T>
    T& Show(int frames = 60) {
        app::ShowTemplate(game, std::string(Type::Of<T>().GetName()));
        Advance(frames);
        return *game.GetRoot().FindInChildren<T>();
    }

    void Press(SDL_Keycode key) {
        SDL_Event event = {};
        event.key.keysym.sym = key;
        for (const SDL_EventType type : {SDL_KEYDOWN, SDL_KEYUP}) {
            event.type = type;
            SDL_PushEvent(&event);
        }
        Advance(1);
    }

    ProgressManager& progress = ProgressManager::Instance();
};

}
