/*
 * Copies move between being in use and waiting. CreateNewObject enters them in
 * _instantiatedObjects, where they stay while they are out; _stack lists those that wait. Pop
 * takes from _stack, or goes through Extend when it is empty, and Push puts a copy back, resets it
 * and deactivates it. The PoolableObjectInfo on the copy records its pool and whether it waits
 * there.
 */
#include "foundation/pool/ObjectPool.h"

#include "foundation/pool/IPoolCallback.h"
#include "foundation/pool/PoolableObjectInfo.h"
#include "foundation/pool/PoolManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ObjectPool)

namespace {

/// Calls "tree" on components of the object and its active children, and "self" only on those of the object.
void Tell(const SceneObject& instance, void (IPoolCallback::*tree)(), void (IPoolCallback::*self)()) {
    for (IPoolCallback* callback : instance.FindAllInChildren<IPoolCallback>())
        (callback->*tree)();
    for (const auto& component : instance.GetComponents())
        if (auto* callback = component->As<IPoolCallback>())
            (callback->*self)();
}

}

void ObjectPool::OnStart() {
    _parent = GetOwner();
    // _parent is set first, so that Push puts these copies under the owner.
    for (int i = 0; i < preInstantiateCount; ++i)
        Push(CreateNewObject());
}

SceneObject* ObjectPool::Pop(const Action& preAction) {
    SceneObject* instance = GetObjectsCount() > 0 ? PopObject() : Extend();
    if (!instance)
        return nullptr;
    instance->SetActive(true);
    PoolableObjectInfo& info = instance->Get<PoolableObjectInfo>();
    info.inPool = false;
    ++info.usageCount;
    // Runs before Tell, so that OnCreateFromPool and OnPop see what preAction has set.
    if (preAction)
        preAction(*instance);
    Tell(*instance, &IPoolCallback::OnCreateFromPool, &IPoolCallback::OnPop);
    return instance;
}

bool ObjectPool::IsUsedUp() const {
    // Destroyed copies don't count, just as Extend drops them first: 25 entries with one destroyed
    // give 24, so Pop would still make a new copy.
    const auto count = std::ranges::count_if(_instantiatedObjects,
                                             [](const Ref<SceneObject>& object) { return bool(object); });
    return autoExtend && GetObjectsCount() == 0 && std::size_t(count) >= MaxInstances;
}

// If the copy was destroyed while it was in the pool, makes a new one in its place.
SceneObject* ObjectPool::PopObject() {
    SceneObject* instance = _stack.back().Get();
    _stack.pop_back();
    return instance ? instance : &CreateNewObject();
}

SceneObject* ObjectPool::Extend() {
    if (!autoExtend)
        return nullptr;
    std::erase(_instantiatedObjects, nullptr);
    // With 24 live copies a 25th is made. With 25, the front one is handed out without passing
    // through Push, so it hears no OnReturnToPool.
    return _instantiatedObjects.size() < MaxInstances ? &CreateNewObject()
                                                      : _instantiatedObjects.front().Get();
}

// Resets the position, scale, rotation and flip of the copy, because its last user may have changed them.
void ObjectPool::Push(SceneObject& instance) {
    PoolableObjectInfo& info = instance.Get<PoolableObjectInfo>();
    // Set before the callbacks run, so that a callback that calls PoolableObjectInfo::ReturnToPool
    // doesn't push the copy twice.
    info.inPool = true;
    PushObject(instance);
    // Comes before the move and SetActive(false), so that callbacks find the copy as its user left
    // it.
    Tell(instance, &IPoolCallback::OnReturnToPool, &IPoolCallback::OnPush);
    instance.transform.SetWorldPosition(GO_POOL_POSITION);
    instance.SetParentInPlace(_parent ? *_parent : PoolManager::Instance().GetPoolObjectsRoot());
    if (const SceneObject* original = GetTemplate()) {
        instance.transform.SetScale(original->transform.GetScale());
        instance.transform.SetRotation(original->transform.GetRotation());
        instance.transform.SetFlip(original->transform.IsFlippedX(), original->transform.IsFlippedY());
    }
    instance.SetActive(false);
}

void ObjectPool::Clear() {
    _stack.clear();
    _instantiatedObjects.clear();
}

SceneObject& ObjectPool::CreateNewObject() {
    const SceneObject* original = GetTemplate();
    if (!original)
        throw std::logic_error("Missing prefab in pool : " + GetOwner().name);
    SceneObject& instance = Instantiate(*original, GetScene().GetRoot());
    auto* info = instance.Find<PoolableObjectInfo>();
    if (!info)
        info = &instance.Add<PoolableObjectInfo>();
    info->poolReference = this;
    // Reuses the entry of a destroyed copy, so that replacements made by PopObject don't lengthen
    // the list.
    const auto gone = std::ranges::find(_instantiatedObjects, nullptr);
    if (gone == _instantiatedObjects.end())
        _instantiatedObjects.emplace_back(instance);
    else
        *gone = instance;
    return instance;
}

}
