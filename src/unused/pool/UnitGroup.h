#pragma once

#include "unused/pool/PoolUnit.h"

#include <functional>
#include <memory>
#include <vector>

namespace Modules::General::Pool {

class Pool;

/// All units of one kind in a pool: those at work, and those that wait for it.
class UnitGroup {
public:
    using UnitPointer = std::shared_ptr<PoolUnit>;

    /// Makes one more of them, or null if there is no template any more.
    using Creation = std::function<UnitPointer(UnitGroup&)>;

    UnitGroup(Pool& pool, Creation createNewUnit, bool restoreComponents)
        : _pool(pool), _createNewUnit(std::move(createNewUnit)), _restoreComponents(restoreComponents) {}

    /// Who waits longest works next.
    UnitPointer TakeUnit();

    /// False if it is not at work here.
    bool RestoreUnit(PoolUnit& unit);

    /// The unit of an object, or null.
    UnitPointer FindUnit(const void* target) const;

    /// Whether IPoolRestorable components hear of it.
    void SetRestoreComponents(bool value) { _restoreComponents = value; }

    /// Destroys those that wait, and on demand those at work. Whether none is at work any more.
    bool Clear(bool clearWorkList);

    int GetCreatedCount() const { return int(_idleList.size() + _workList.size()); }

private:
    using Units = std::vector<UnitPointer>;
    static void Clear(Units& units);

    Pool& _pool;
    Creation _createNewUnit;
    bool _restoreComponents;
    Units _idleList;
    Units _workList;
};

}
