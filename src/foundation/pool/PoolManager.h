#pragma once

#include "foundation/pool/ObjectPool.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

/// The pools of explosions, smoke and other objects that a match needs again and again. Reusing an object is
/// faster than creating a new one:
///
///     SceneObject& smoke = *PoolManager::Instance().PoolForObject(*smokeTemplate).Pop();
///     smoke.SetParent(place);
///     ...
///     ObjectPoolHelper::ReturnToPool(smoke);
///
/// A returned object gets the position, scale and rotation of its template. Everything else stays as its last
/// user has left it.
class PoolManager : public SingletonComponent<PoolManager> {
    FIELDS(PoolManager, SingletonComponent<PoolManager>)

public:
    /// Returns the PoolManager. If there is none, adds one to the root of the scene.
    static PoolManager& Instance();

    /// Returns the pool of a template. If there is none, creates one that extends as needed.
    ObjectPool& PoolForObject(const SceneObject& templateObject);

    /// Returns the pool of a template, or null if the template has no pool.
    ObjectPool* FindPool(const SceneObject& templateObject) const;

    /// Forgets a pool. The next PoolForObject for its template creates a new one.
    void RemoveObjectPool(ObjectPool& pool);

    /// Destroys all pools and the objects in them, at the end of a match. Objects in use stay, but no longer
    /// belong to a pool.
    void CleanObjectPools();

    /// Returns the parent of unused copies that were returned before their pool had started. CleanObjectPools
    /// doesn't destroy these copies.
    SceneObject& GetPoolObjectsRoot();

    void OnCreate() override;

private:
    Task<> DelayedGC();

    std::vector<Ref<ObjectPool>> _pools;
    std::map<int, Ref<ObjectPool>> _poolMap;  // The pools by the id of their template.
    Ref<SceneObject> _poolObjectsRoot;
};

}
