#pragma once

#include "foundation/pool/ObjectPool.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

/// Keeps explosions, smoke and other things that come and go, so that a match makes each only a few times:
///
///     SceneObject& smoke = *PoolManager::Instance().PoolForObject(*smokeTemplate).Pop();
///     smoke.SetParent(place);
///     ...
///     ObjectPoolHelper::ReturnToPool(smoke);
///
/// What comes back stands as it was made, but otherwise carries whatever its last user has changed.
class PoolManager : public SingletonComponent<PoolManager> {
    FIELDS(PoolManager, SingletonComponent<PoolManager>)

public:
    /// The living one, or a new one at the top of the scene.
    static PoolManager& Instance();

    /// The pool of a template; it is made when somebody asks first, and extends.
    ObjectPool& PoolForObject(const SceneObject& templateObject);

    /// Null if there is none.
    ObjectPool* FindPool(const SceneObject& templateObject) const;

    /// The next one who asks for the template gets a new pool.
    void RemoveObjectPool(ObjectPool& pool);

    /// After a match: destroys all pools and what is in them. Objects in use stay, and no longer have a pool.
    void CleanObjectPools();

    /// The place for objects that came back before their pool had started. CleanObjectPools leaves them
    /// there.
    SceneObject& GetPoolObjectsRoot();

    void OnCreate() override;

private:
    Task<> DelayedGC();

    std::vector<Ref<ObjectPool>> _pools;
    std::map<int, Ref<ObjectPool>> _poolMap;  // By the id of the template.
    Ref<SceneObject> _poolObjectsRoot;
};

}
