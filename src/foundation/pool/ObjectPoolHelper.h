#pragma once

#include "foundation/pool/ObjectPool.h"

namespace GameFlow {

class ObjectPoolHelper {
public:
    /// Returns an object to its pool, or destroys it if it isn't from a pool.
    static void ReturnToPool(SceneObject& object);

    /// A copy from the pool, or outside of it if ObjectPool::Pop would take a copy away from another user.
    static SceneObject& Take(const SceneObject& templateObject);

    /// Returns a copy from the pool of a template. If autocreatepool is false and the template has no
    /// PoolableObjectInfo, makes a copy outside any pool, without calling preAction.
    static SceneObject& Clone(const SceneObject& templateObject, bool autocreatepool,
                              const ObjectPool::Action& preAction = {});
};

}
