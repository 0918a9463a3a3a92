#pragma once

#include "engine/core/Task.h"

namespace GameFlow {

/// A manager that has to be initialized before the game opens its first menu.
class IInitializableAsync {
public:
    virtual ~IInitializableAsync() = default;

    virtual bool IsInitialized() const = 0;
    virtual engine::Task<> Initialize() = 0;
};

}
