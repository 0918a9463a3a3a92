/*
 * Finds the pool of a template by the template's id, and creates it on first demand. OnCreate
 * enters the pools that are already among the manager's children, and PoolForObject adds the
 * others. CleanObjectPools empties both collections and destroys the pools, after which
 * PoolForObject starts afresh.
 */
#include "foundation/pool/PoolManager.h"

#include "engine/core/Loop.h"
#include "foundation/CustomDebug.h"

#include <malloc.h>

namespace GameFlow {

COMPONENT(PoolManager)

PoolManager& PoolManager::Instance() {
    if (PoolManager* instance = InstanceIfExist())
        return *instance;
    return Loop::Get().GetScene().GetRoot().AddChild("PoolManager").Add<PoolManager>();
}

void PoolManager::OnCreate() {
    SingletonComponent::OnCreate();
    for (ObjectPool* pool : GetOwner().FindAllInChildren<ObjectPool>()) {
        _pools.emplace_back(pool);
        const SceneObject* original = pool->GetTemplate();
        // emplace keeps the first pool of a template. A second one stays in _pools alone: FindPool
        // doesn't return it, but CleanObjectPools still destroys it.
        if (!original)
            CustomDebug::LogError("Missing prefab in pool : " + pool->GetOwner().name);
        else if (!_poolMap.emplace(original->GetId(), pool).second)
            CustomDebug::Log("Duplicate : " + original->name);
    }
}

ObjectPool& PoolManager::PoolForObject(const SceneObject& templateObject) {
    if (ObjectPool* pool = FindPool(templateObject))
        return *pool;
    ObjectPool& pool = GetOwner().AddChild(templateObject.name + "Pool").Add<ObjectPool>();
    pool.SetTemplate(templateObject);
    pool.autoExtend = true;
    _pools.emplace_back(pool);
    // Assigns instead of using emplace, because an entry whose pool was destroyed can still be in
    // the map, and FindPool returns null for it.
    _poolMap[templateObject.GetId()] = pool;
    return pool;
}

ObjectPool* PoolManager::FindPool(const SceneObject& templateObject) const {
    const auto found = _poolMap.find(templateObject.GetId());
    return found == _poolMap.end() ? nullptr : found->second.Get();
}

void PoolManager::RemoveObjectPool(ObjectPool& pool) {
    std::erase(_pools, Ref(pool));
    // Searches by pool and not by id, because the pool's template may be gone by now.
    std::erase_if(_poolMap, [&](const auto& entry) { return entry.second == Ref(pool); });
}

void PoolManager::CleanObjectPools() {
    for (const Ref<ObjectPool>& pool : _pools)
        if (pool) {
            pool->Clear();
            pool->GetOwner().Destroy();
        }
    _pools.clear();
    _poolMap.clear();
    Run(DelayedGC());
}

// Returns free memory to the system. Waits two frames, until the objects of the match have been destroyed.
Task<> PoolManager::DelayedGC() {
    co_await EndOfFrame();
    co_await EndOfFrame();
    malloc_trim(0);
}

SceneObject& PoolManager::GetPoolObjectsRoot() {
    if (!_poolObjectsRoot)
        _poolObjectsRoot = GetScene().GetRoot().AddChild("PoolObjectsRoot");
    return *_poolObjectsRoot;
}

}
