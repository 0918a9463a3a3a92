/*
 * Lends out copies of a template and takes them back, preferring an idle copy to a new one. One
 * list holds the copies in the order of their creation, the other only the idle ones. The
 * PoolableObjectInfo of a copy records its pool and whether it is idle.
 */
#include "foundation/ObjectPool.h"

#include "foundation/PoolableObjectInfo.h"

namespace GameFlow {

COMPONENT(ObjectPool)

SceneObject& ObjectPool::Pop() {
    // Copies destroyed elsewhere must go first, otherwise they would count towards MaxInstances or
    // be handed out as null.
    std::erase(_instantiatedObjects, nullptr);
    std::erase(_stack, nullptr);
    SceneObject* instance = nullptr;
    if (!_stack.empty()) {
        instance = _stack.back().Get();
        _stack.pop_back();
    } else if (_instantiatedObjects.size() < MaxInstances) {
        instance = &CreateNewObject();
    } else {
        instance = _instantiatedObjects.front().Get();
    }
    instance->SetActive(true);
    instance->Find<PoolableObjectInfo>()->inPool = false;
    return *instance;
}

void ObjectPool::Push(SceneObject& instance) {
    instance.Find<PoolableObjectInfo>()->inPool = true;
    _stack.push_back(instance);
    instance.SetActive(false);
    instance.SetParentInPlace(GetOwner());
    instance.transform.SetWorldPosition({0, 0, -1000});
}

SceneObject& ObjectPool::CreateNewObject() {
    if (!templateObject)
        throw std::logic_error("Missing prefab in pool : " + GetOwner().name);
    SceneObject& instance = Instantiate(*templateObject, GetScene().GetRoot());
    auto* info = instance.Find<PoolableObjectInfo>();
    if (!info)
        info = &instance.Add<PoolableObjectInfo>();
    info->poolReference = this;
    _instantiatedObjects.push_back(instance);
    return instance;
}

}
