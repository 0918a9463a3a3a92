#include "foundation/pool/PoolableObjectInfo.h"

#include "foundation/pool/PoolManager.h"

namespace GameFlow {

COMPONENT(PoolableObjectInfo)

void PoolableObjectInfo::ReturnToPool() {
    if (poolReference && !inPool)
        poolReference->Push(GetOwner());
}

ObjectPool& PoolableObjectInfo::GetPool() {
    if (!poolReference)
        poolReference = PoolManager::Instance().PoolForObject(GetOwner());
    return *poolReference;
}

}
