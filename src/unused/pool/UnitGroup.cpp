/*
 * Moves units between an idle list and a work list. TakeUnit reuses an idle unit or creates one,
 * and RestoreUnit, which a unit can reach through its own Restore, puts it back. Each move also
 * changes the unit's state and hangs its scene object under the matching anchor of the pool.
 */
#include "unused/pool/UnitGroup.h"

#include "unused/pool/IPoolRestorable.h"
#include "unused/pool/Pool.h"

#include <algorithm>

namespace Modules::General::Pool {

using engine::SceneObject;

bool PoolUnit::Restore() {
    return _parentList && _parentList->RestoreUnit(*this);
}

UnitGroup::UnitPointer UnitGroup::TakeUnit() {
    // Idle units whose target has gone are detached and dropped first, so that the choice below
    // can't return a dead one.
    std::erase_if(_idleList, [](const UnitPointer& unit) {
        if (!unit->GetTarget())
            unit->LeaveGroup();
        return !unit->GetTarget();
    });
    UnitPointer unit;
    if (_idleList.empty()) {
        unit = _createNewUnit(*this);
        if (!unit)
            return nullptr;
    } else {
        // Units return at the back and leave from the front, so after A and then B came back, A
        // goes out first.
        unit = _idleList.front();
        _idleList.erase(_idleList.begin());
    }
    _workList.push_back(unit);
    unit->SetState(PoolUnitStateType::Work);
    if (SceneObject* object = unit->GetSceneObject())
        object->SetParentInPlace(_pool.GetWorkAnchor());
    return unit;
}

bool UnitGroup::RestoreUnit(PoolUnit& unit) {
    const UnitPointer kept = FindUnit(unit.GetTarget());
    // std::erase returns how many it removed. A unit that is already idle gives 0, so a second
    // restore can't list it twice.
    if (!kept || !std::erase(_workList, kept))
        return false;
    _idleList.push_back(kept);
    unit.SetState(PoolUnitStateType::Idle);
    SceneObject* object = unit.GetSceneObject();
    if (!object)
        return true;
    if (_restoreComponents)
        for (const auto& component : object->GetComponents())
            if (auto* restorable = component->As<IPoolRestorable>())
                restorable->Restore();
    object->SetParentInPlace(_pool.GetIdleAnchor());
    return true;
}

UnitGroup::UnitPointer UnitGroup::FindUnit(const void* target) const {
    for (const Units* units : {&_workList, &_idleList}) {
        const auto found = std::ranges::find(*units, target, &PoolUnit::GetTarget);
        if (target && found != units->end())
            return *found;
    }
    return nullptr;
}

bool UnitGroup::Clear(bool clearWorkList) {
    Clear(_idleList);
    if (clearWorkList)
        Clear(_workList);
    return _workList.empty();
}

void UnitGroup::Clear(Units& units) {
    // The list is emptied before the loop, so code that runs during Destroy already finds it
    // empty.
    for (const UnitPointer& unit : std::exchange(units, {})) {
        unit->LeaveGroup();
        if (SceneObject* object = unit->GetSceneObject())
            object->Destroy();
    }
}

}
