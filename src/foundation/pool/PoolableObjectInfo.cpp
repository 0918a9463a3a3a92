/*
 * Links a copy to its pool: ReturnToPool pushes the copy only while it is out, and GetPool first
 * replaces a lost reference through CheckPool.
 */
#include "foundation/pool/PoolableObjectInfo.h"

#include "foundation/pool/PoolManager.h"

namespace GameFlow {

COMPONENT(PoolableObjectInfo)

void PoolableObjectInfo::ReturnToPool() {
    if (poolReference && !inPool)
        poolReference->Push(GetOwner());
}

void PoolableObjectInfo::CheckPool() {
    if (!poolReference)
        poolReference = PoolManager::Instance().PoolForObject(GetOwner());
}

ObjectPool& PoolableObjectInfo::GetPool() {
    CheckPool();
    return *poolReference;
}

}
