#pragma once

#include "foundation/ObjectPool.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

/// Keeps explosions, smoke and other things that come and go, so that a match makes each only a few times:
///
///     SceneObject& smoke = PoolManager::Instance().PoolForObject(*smokeTemplate).Pop();
///     smoke.SetParent(place);
///     ...
///     ObjectPoolHelper::ReturnToPool(smoke);
///
/// What comes back carries whatever its last user has changed.
class PoolManager : public SingletonComponent<PoolManager> {
    FIELDS(PoolManager, SingletonComponent<PoolManager>)

public:
    ObjectPool& PoolForObject(const SceneObject& templateObject);

    /// After a match: destroys all pools and what is in them. Objects in use stay, and no longer have a pool.
    void CleanObjectPools();

private:
    std::map<int, Ref<ObjectPool>> _poolMap;  // By the id of the template.
};

}
