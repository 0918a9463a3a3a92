#pragma once

#include "unused/pool/PoolUnit.h"

#include <functional>
#include <memory>
#include <vector>

namespace Modules::General::Pool {

class Pool;

/// All objects of one kind in a pool, used and unused ones.
class UnitGroup {
public:
    using UnitPointer = std::shared_ptr<PoolUnit>;

    /// Creates another object. Returns null if the template was destroyed.
    using Creation = std::function<UnitPointer(UnitGroup&)>;

    UnitGroup(Pool& pool, Creation createNewUnit, bool restoreComponents)
        : _pool(pool), _createNewUnit(std::move(createNewUnit)), _restoreComponents(restoreComponents) {}

    /// Returns the object that has been unused for longest, or a new one.
    UnitPointer TakeUnit();

    /// Returns false if the object isn't in use, or isn't from this group.
    bool RestoreUnit(PoolUnit& unit);

    /// Null if the object isn't from this group.
    UnitPointer FindUnit(const void* target) const;

    /// Whether IPoolRestorable::Restore is called when an object returns.
    void SetRestoreComponents(bool value) { _restoreComponents = value; }

    /// Destroys unused objects, and with clearWorkList also used ones. Returns whether none is in use now.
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
