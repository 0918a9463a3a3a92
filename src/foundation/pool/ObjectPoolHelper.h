#pragma once

#include "foundation/pool/ObjectPool.h"

namespace GameFlow {

class ObjectPoolHelper {
public:
    /// Gives an object from PoolManager back. An object that is from no pool is destroyed.
    static void ReturnToPool(SceneObject& object);

    /// A copy that its user keeps until he gives it back, however many there are.
    static SceneObject& Take(const SceneObject& templateObject);

    /// A copy from the pool of a template, or a plain one if it has none: then preAction is not called.
    static SceneObject& Clone(const SceneObject& templateObject, bool autocreatepool,
                              const ObjectPool::Action& preAction = {});
};

}
