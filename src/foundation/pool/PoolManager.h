#pragma once

#include "foundation/pool/ObjectPool.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

/// The pools of explosions, smoke and other objects that a match needs again and again. Reusing an object is
/// faster than creating a new one:
///
///     SceneObject& smoke = *PoolManager::Instance().PoolForObject(*smokeTemplate).Pop();
///     smoke.transform.SetWorldPosition(place);
///     ...
///     ObjectPoolHelper::ReturnToPool(smoke);
///
/// A returned object gets the scale and rotation of its template, and loses its place. Everything else stays
/// as its last user has left it.
class PoolManager : public SingletonComponent<PoolManager> {
    FIELDS(PoolManager, SingletonComponent<PoolManager>)

public:
    static PoolManager& Instance();  ///< Adds one to the root of the scene if there is none.

    /// If the template has no pool, creates one that extends as needed.
    ObjectPool& PoolForObject(const SceneObject& templateObject);

    ObjectPool* FindPool(const SceneObject& templateObject) const;  ///< Null if there is none.

    /// Forgets a pool. The next PoolForObject for its template creates a new one.
    void RemoveObjectPool(ObjectPool& pool);

    /// Destroys the pools at the end of a match. Objects in use stay, but no longer belong to a pool.
    void CleanObjectPools();

    /// Parent of copies that came back before their pool had started. CleanObjectPools doesn't destroy them.
    SceneObject& GetPoolObjectsRoot();

    void OnCreate() override;

private:
    Task<> DelayedGC();

    std::vector<Ref<ObjectPool>> _pools;
    std::map<int, Ref<ObjectPool>> _poolMap;  // The pools by the id of their template.
    Ref<SceneObject> _poolObjectsRoot;
};

}
