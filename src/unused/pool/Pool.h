#pragma once

#include "engine/core/SceneObject.h"
#include "unused/pool/UnitGroup.h"

#include <concepts>
#include <cstdint>
#include <map>
#include <typeinfo>

namespace Modules::General::Pool {

/// Copies of any templates that are handed out and taken back:
///
///     SceneObject* snail = PoolManager::Instance().GetDefaultPool().TakeSceneObject(*snailTemplate);
///     ...
///     PoolManager::Instance().GetDefaultPool().Restore(*snail);
///
/// Plain objects need no template: any object of their kind stands for all of them.
class Pool {
public:
    Pool(engine::SceneObject& workAnchor, engine::SceneObject& idleAnchor)
        : _workAnchor(workAnchor), _idleAnchor(idleAnchor) {}

    // Null if the template is gone, or has no T.
    engine::SceneObject* TakeSceneObject(const engine::SceneObject& original);
    template<typename T>
    T* TakeObject(const T& original);

    /// False if it is none of this pool, or waits already.
    template<typename T>
    bool Restore(T& target) {
        if constexpr (std::derived_from<T, engine::Component>)
            return RestoreTarget(&target.GetOwner());
        else
            return RestoreTarget(&target);
    }

    /// How this pool sees one of its scene objects or plain objects; null if it is none.
    template<typename T>
    UnitGroup::UnitPointer FindUnit(const T& target) const {
        if constexpr (std::derived_from<T, engine::Component>)
            return FindTarget(&target.GetOwner());
        else
            return FindTarget(&target);
    }

    // Whether components that are IPoolRestorable hear of it when their object comes back.
    void SetRestoreComponentsByDefault(bool value, bool applyForAlreadyCreatedGroups);
    void SetRestoreComponentsForObject(const engine::SceneObject& original, bool value);

    // Destroys copies that wait, and on demand those at work. Clear tells whether none is left.
    void ClearGroup(const engine::SceneObject& original, bool clearWorkList);
    bool Clear(bool clearWorkList);

    int GetCreatedCount() const;

    engine::SceneObject& GetWorkAnchor() const { return *_workAnchor; }
    engine::SceneObject& GetIdleAnchor() const { return *_idleAnchor; }

private:
    using GroupId = std::uintptr_t;  // Of a template its id, of a plain object its kind.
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
