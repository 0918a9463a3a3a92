#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace GameFlow {

/// Finds and creates the instance of one manager class. Game code uses SingletonComponent instead.
class SingletonRegistry {
public:
    explicit SingletonRegistry(const Type& type) : _type(type) {}

    /// Returns the living manager that was registered first. If there is none, and never was one in this run
    /// of the game, autoCreate creates it as a child of the object "AutoSingletons", from the template with
    /// the name of the class if there is one.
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
