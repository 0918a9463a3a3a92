#pragma once

#include "foundation/pool/ObjectPool.h"

namespace GameFlow {

/// Marks an object that came from a pool.
class PoolableObjectInfo : public Component {
    FIELDS(PoolableObjectInfo, Component)

public:
    Ref<ObjectPool> poolReference;
    bool inPool = false;
    int usageCount = 0;  ///< How often it was handed out.

    /// Does nothing if the object is in its pool already, or the pool is gone.
    void ReturnToPool();

    /// Whoever has lost his pool gets the one for copies of this object.
    void CheckPool();
    ObjectPool& GetPool();
};

}
