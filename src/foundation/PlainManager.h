#pragma once

#include "engine/core/Scene.h"
#include "foundation/GameRun.h"

#include <utility>

namespace GameFlow {

/// A manager that is no component. Whoever asks first makes it, and it lives as long as this run of the game.
template<typename T>
class PlainManager {
public:
    static T& Instance() {
        static T* instance = nullptr;
        static int run = 0;
        const int currentRun = GetGameRun();
        if (std::exchange(run, currentRun) != currentRun || !instance) {
            engine::Container& container = GetContainerOfRun();
            container.BindSingle<T>();
            instance = &container.Get<T>();
        }
        return *instance;
    }
};

}
