/*
 * Creates the two anchors under the scene's root and keeps pools by name, all of them sharing
 * these anchors.
 */
#include "unused/pool/PoolManager.h"

#include "engine/core/Loop.h"

namespace Modules::General::Pool {

PoolManager::PoolManager() {
    engine::SceneObject& root = engine::Loop::Get().GetScene().GetRoot().AddChild("PoolManager");
    _workAnchor = root.AddChild("Work");
    _idleAnchor = root.AddChild("Idle");
    _idleAnchor->SetActive(false);
}

Pool& PoolManager::MakePool(const std::string& name) {
    // References to a pool stay valid when others are added, because std::map doesn't move its
    // elements.
    return _pools.try_emplace(name, *_workAnchor, *_idleAnchor).first->second;
}

Pool* PoolManager::GetPool(const std::string& name) {
    const auto found = _pools.find(name);
    return found == _pools.end() ? nullptr : &found->second;
}

void PoolManager::ClearPool(const std::string& name, bool clearWorkList) {
    // The pool is erased only if Clear leaves it empty; pointers and references to it are then
    // invalid.
    if (Pool* pool = GetPool(name); pool && pool->Clear(clearWorkList))
        _pools.erase(name);
}

void PoolManager::ClearGroup(const std::string& name, const engine::SceneObject& original,
                             bool clearWorkList) {
    if (Pool* pool = GetPool(name))
        pool->ClearGroup(original, clearWorkList);
}

}
