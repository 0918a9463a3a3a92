#pragma once

#include "engine/core/SceneObject.h"
#include "unused/pool/UnitGroup.h"

#include <concepts>
#include <cstdint>
#include <map>
#include <typeinfo>

namespace Modules::General::Pool {

/// Reuses copies of any templates:
///
///     SceneObject* snail = PoolManager::Instance().GetDefaultPool().TakeSceneObject(*snailTemplate);
///     ...
///     PoolManager::Instance().GetDefaultPool().Restore(*snail);
///
/// Objects that aren't part of a scene can be reused too. They need no template, only their class.
class Pool {
public:
    Pool(engine::SceneObject& workAnchor, engine::SceneObject& idleAnchor)
        : _workAnchor(workAnchor), _idleAnchor(idleAnchor) {}

    // Take a copy of the template out of the pool. Null if the template was destroyed, or has no T.
    engine::SceneObject* TakeSceneObject(const engine::SceneObject& original);
    template<typename T>
    T* TakeObject(const T& original);

    /// Returns false if the object isn't from this pool, or has been returned already.
    template<typename T>
    bool Restore(T& target) {
        if constexpr (std::derived_from<T, engine::Component>)
            return RestoreTarget(&target.GetOwner());
        else
            return RestoreTarget(&target);
    }

    /// Null if the object isn't from this pool.
    template<typename T>
    UnitGroup::UnitPointer FindUnit(const T& target) const {
        if constexpr (std::derived_from<T, engine::Component>)
            return FindTarget(&target.GetOwner());
        else
            return FindTarget(&target);
    }

    // Whether IPoolRestorable::Restore is called when an object returns.
    void SetRestoreComponentsByDefault(bool value, bool applyForAlreadyCreatedGroups);
    void SetRestoreComponentsForObject(const engine::SceneObject& original, bool value);

    // Destroy unused objects, and with clearWorkList also used ones. Clear returns whether none are left.
    void ClearGroup(const engine::SceneObject& original, bool clearWorkList);
    bool Clear(bool clearWorkList);

    int GetCreatedCount() const;

    engine::SceneObject& GetWorkAnchor() const { return *_workAnchor; }
    engine::SceneObject& GetIdleAnchor() const { return *_idleAnchor; }

private:
    // The id of a template, or a hash of the class for objects without a template.
    using GroupId = std::uintptr_t;
    UnitGroup& GetUnitGroup(const engine::SceneObject& original);
    UnitGroup& GetUnitGroup(GroupId id, UnitGroup::Creation createNewUnit);
    bool RestoreTarget(const void* target);
    UnitGroup::UnitPointer FindTarget(const void* target) const;

    engine::Ref<engine::SceneObject> _workAnchor;
    engine::Ref<engine::SceneObject> _idleAnchor;
    std::map<GroupId, UnitGroup> _poolCache;
    bool _restoreComponentsByDefault = true;
};

template<typename T>
T* Pool::TakeObject([[maybe_unused]] const T& original) {
    if constexpr (std::derived_from<T, engine::Component>) {
        engine::SceneObject* object = TakeSceneObject(original.GetOwner());
        return object ? object->Find<T>() : nullptr;
    } else {
        const auto createNewUnit = [](UnitGroup& group) {
            return std::make_shared<PoolUnit>(group, std::make_shared<T>());
        };
        return static_cast<T*>(GetUnitGroup(typeid(T).hash_code(), createNewUnit).TakeUnit()->GetTarget());
    }
}

}
