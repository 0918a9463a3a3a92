/*
 * Sends its object back to its pool, unless it is there already.
 */
#include "foundation/PoolableObjectInfo.h"

namespace GameFlow {

COMPONENT(PoolableObjectInfo)

void PoolableObjectInfo::ReturnToPool() {
    if (poolReference && !inPool)
        poolReference->Push(GetOwner());
}

}
