#pragma once

#include "engine/core/Task.h"

namespace GameFlow {

/// A manager that needs some time to get ready. The game starts one after another.
class IInitializableAsync {
public:
    virtual ~IInitializableAsync() = default;
    virtual bool IsInitialized() const = 0;
    virtual engine::Task<> Initialize() = 0;
};

}
