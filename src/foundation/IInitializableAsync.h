#pragma once

#include "engine/core/Task.h"

namespace GameFlow {

/// A manager that the start of the game waits for.
class IInitializableAsync {
public:
    virtual ~IInitializableAsync() = default;

    virtual bool IsInitialized() const = 0;
    virtual engine::Task<> Initialize() = 0;
};

}
