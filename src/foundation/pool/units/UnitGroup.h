#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace Modules::General::Pool {

enum class PoolUnitStateType { None = 0, Idle = 1, Work = 2 };

class Pool;

/// All copies of one template in a pool: those at work, and those that wait for it.
class UnitGroup {
public:
    UnitGroup(Pool& pool, const engine::SceneObject& original, bool restoreComponents)
        : _pool(pool), _template(original), _restoreComponents(restoreComponents) {}

    /// Who waits longest works next. Null if the template is gone.
    engine::SceneObject* TakeUnit();

    /// False if it is not at work here.
    bool RestoreUnit(engine::SceneObject& unit);

    PoolUnitStateType GetState(const engine::SceneObject& unit) const;

    /// Whether IPoolRestorable components hear of it.
    void SetRestoreComponents(bool value) { _restoreComponents = value; }

    /// Destroys those that wait, and on demand those at work. Whether none is at work any more.
    bool Clear(bool clearWorkList);

    int GetCreatedCount() const { return int(_idleList.size() + _workList.size()); }

private:
    using Units = std::vector<engine::Ref<engine::SceneObject>>;
    static void Clear(Units& units);

    Pool& _pool;
    engine::Ref<const engine::SceneObject> _template;
    bool _restoreComponents;
    Units _idleList;
    Units _workList;
};

}
