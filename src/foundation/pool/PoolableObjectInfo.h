#pragma once

#include "foundation/pool/ObjectPool.h"

namespace GameFlow {

/// Marks an object that belongs to a pool.
class PoolableObjectInfo : public Component {
    FIELDS(PoolableObjectInfo, Component)

public:
    Ref<ObjectPool> poolReference;
    bool inPool = false;
    int usageCount = 0;  ///< Counts how often the object was taken out of the pool.

    /// Does nothing if the object is in the pool already, or if the pool was destroyed.
    void ReturnToPool();

    /// If the object's pool was destroyed, sets poolReference to the current pool for copies of this object.
    void CheckPool();
    ObjectPool& GetPool();
};

}
