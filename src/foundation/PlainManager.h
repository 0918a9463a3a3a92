#pragma once

#include "engine/core/Scene.h"
#include "foundation/GameRun.h"

#include <utility>

namespace GameFlow {

/// Base of a manager that isn't a component. It exists from the first Instance to the end of the game's run.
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
