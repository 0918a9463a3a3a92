/*
 * Lets callers take and return copies without handling an ObjectPool. Clone picks the pool, Pop
 * supplies the copy, and Instantiate steps in where the pool gives none.
 */
#include "foundation/pool/ObjectPoolHelper.h"

#include "foundation/pool/PoolableObjectInfo.h"
#include "foundation/pool/PoolManager.h"

namespace GameFlow {

void ObjectPoolHelper::ReturnToPool(SceneObject& object) {
    if (auto* info = object.Find<PoolableObjectInfo>())
        info->ReturnToPool();
    else
        object.Destroy();
}

SceneObject& ObjectPoolHelper::Take(const SceneObject& templateObject) {
    PoolManager& manager = PoolManager::Instance();
    ObjectPool& pool = manager.PoolForObject(templateObject);
    return pool.IsUsedUp() ? Instantiate(templateObject, manager.GetScene().GetRoot()) : *pool.Pop();
}

SceneObject& ObjectPoolHelper::Clone(const SceneObject& templateObject, bool autocreatepool,
                                     const ObjectPool::Action& preAction) {
    PoolManager& manager = PoolManager::Instance();
    ObjectPool* pool = nullptr;
    // A template with PoolableObjectInfo, such as a copy that came from a pool, leads to its own
    // pool even if autocreatepool is false.
    if (auto* info = templateObject.Find<PoolableObjectInfo>())
        pool = &info->GetPool();
    else if (autocreatepool)
        pool = &manager.PoolForObject(templateObject);
    SceneObject* copy = pool ? pool->Pop(preAction) : nullptr;
    return copy ? *copy : Instantiate(templateObject, manager.GetScene().GetRoot());
}

}
