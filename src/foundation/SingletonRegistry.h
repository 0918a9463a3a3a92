#pragma once

#include "engine/core/Component.h"

#include <vector>

namespace GameFlow {

/// Knows the living components of one manager class. Game code uses SingletonComponent.
class SingletonRegistry {
public:
    explicit SingletonRegistry(const engine::Type& type) : _type(type) {}

    /// The component that registered first of those alive. If there never was one in this run of the game, it
    /// is made below "AutoSingletons", from the template that is called like the class if there is one.
    engine::Component* GetSingleton(bool autoCreate);

    /// Throws if there is none and none may be made any more.
    engine::Component& Get();

    void InternalRegister(engine::Component& instance);

private:
    void Create() const;

    const engine::Type& _type;
    std::vector<engine::Ref<engine::Component>> _instances;
    int _lastRun = -1;  // The run of the game in which the last instance registered.
};

}
