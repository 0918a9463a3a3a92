#pragma once

#include "app/ShowTemplate.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"

namespace GameFlow {

/// A test with a game that shows one window or part of the older interface.
class OldWindowTest : public GameTest {
protected:
    /// Shows the window of this class, and waits for some frames. Most windows are fully open after a second.
    template<typename T>
    T& Show(int frames = 60) {
        app::ShowTemplate(game, std::string(Type::Of<T>().GetName()));
        Advance(frames);
        return *game.GetRoot().FindInChildren<T>();
    }

    ProgressManager& progress = ProgressManager::Instance();
};

}
