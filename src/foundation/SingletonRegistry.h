#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace GameFlow {

/// Finds and creates the instance of one manager class. Game code uses SingletonComponent instead.
class SingletonRegistry {
public:
    explicit SingletonRegistry(const Type& type) : _type(type) {}

    /// Returns the first registered manager that still exists, or null. With autoCreate, creates a manager if
    /// none was registered in this run of the game.
    Component* GetSingleton(bool autoCreate);

    /// Returns the manager, and creates it if necessary. Throws if it was destroyed.
    Component& Get();

    void InternalRegister(Component& instance);

private:
    void Create() const;

    const Type& _type;
    std::vector<Ref<Component>> _instances;
    int _lastRun = -1;  // The latest run of the game in which an instance was registered.
};

}
