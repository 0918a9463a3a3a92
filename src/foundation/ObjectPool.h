#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Keeps the copies of one template that nobody needs at the moment. PoolManager makes the pools.
class ObjectPool : public Component {
    FIELDS(ObjectPool, Component)

public:
    Ref<const SceneObject> templateObject;

    /// Switches a copy on and hands it out. Whoever gets it puts it where it belongs. When all copies that
    /// there may be are in use, the oldest one is taken away from its user.
    SceneObject& Pop();

    /// Takes a copy back. ObjectPoolHelper::ReturnToPool finds the pool by itself.
    void Push(SceneObject& instance);

private:
    static constexpr std::size_t MaxInstances = 25;

    SceneObject& CreateNewObject();

    using Instances = std::vector<Ref<SceneObject>>;
    Instances _instantiatedObjects;  // Also those in use.
    Instances _stack;
};

}
