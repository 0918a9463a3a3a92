#pragma once

#include "foundation/pool/units/UnitGroup.h"

#include <map>

namespace Modules::General::Pool {

/// Copies of any templates that are handed out and taken back:
///
///     SceneObject* snail = PoolManager::Instance().GetDefaultPool().TakeSceneObject(*snailTemplate);
///     ...
///     PoolManager::Instance().GetDefaultPool().Restore(*snail);
class Pool {
public:
    Pool(engine::SceneObject& workAnchor, engine::SceneObject& idleAnchor)
        : _workAnchor(workAnchor), _idleAnchor(idleAnchor) {}

    // Null if the template is gone, or has no T.
    engine::SceneObject* TakeSceneObject(const engine::SceneObject& original);
    template<typename T>
    T* TakeObject(const T& original) {
        engine::SceneObject* unit = TakeSceneObject(original.GetOwner());
        return unit ? unit->Find<T>() : nullptr;
    }

    /// False if it is none of this pool, or waits already.
    bool Restore(engine::SceneObject& unit);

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
    UnitGroup& GetUnitGroup(const engine::SceneObject& original);

    engine::Ref<engine::SceneObject> _workAnchor;
    engine::Ref<engine::SceneObject> _idleAnchor;
    std::map<int, UnitGroup> _poolCache;  // By the id of the template.
    bool _restoreComponentsByDefault = true;
};

}
