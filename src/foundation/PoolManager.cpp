/*
 * Maps each template to one pool, which is made on first request as a child object.
 */
#include "foundation/PoolManager.h"

namespace GameFlow {

COMPONENT(PoolManager)

ObjectPool& PoolManager::PoolForObject(const SceneObject& templateObject) {
    // An unknown id inserts an empty reference, which the next lines then fill.
    Ref<ObjectPool>& pool = _poolMap[templateObject.GetId()];
    if (!pool) {
        pool = GetOwner().AddChild(templateObject.name + "Pool").Add<ObjectPool>();
        pool->templateObject = templateObject;
    }
    return *pool;
}

void PoolManager::CleanObjectPools() {
    for (const auto& [id, pool] : _poolMap)
        pool->GetOwner().Destroy();
    _poolMap.clear();
}

}
