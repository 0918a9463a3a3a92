#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace GameFlow {

/// Knows the living components of one manager class. Game code uses SingletonComponent.
class SingletonRegistry {
public:
    explicit SingletonRegistry(const Type& type) : _type(type) {}

    /// The component that registered first of those alive. If there never was one in this run of the game, it
    /// is made below "AutoSingletons", from the template that is called like the class if there is one.
    Component* GetSingleton(bool autoCreate);

    /// Throws if there is none and none may be made any more.
    Component& Get();

    void InternalRegister(Component& instance);

private:
    void Create() const;

    const Type& _type;
    std::vector<Ref<Component>> _instances;
    int _lastRun = -1;  // The run of the game in which the last instance registered.
};

}
