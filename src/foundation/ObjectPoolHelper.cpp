/*
 * Returns an object through its own PoolableObjectInfo, so callers needn't know its pool.
 */
#include "foundation/ObjectPoolHelper.h"

#include "foundation/PoolableObjectInfo.h"

namespace GameFlow {

void ObjectPoolHelper::ReturnToPool(engine::SceneObject& object) {
    if (auto* info = object.Find<PoolableObjectInfo>())
        info->ReturnToPool();
    else
        object.Destroy();
}

}
