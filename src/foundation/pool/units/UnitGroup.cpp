/*
 * Moves the copies of one template between _idleList and _workList, and at the same time between
 * the pool's idle and work anchors. TakeUnit takes the front and RestoreUnit appends at the end,
 * so if A comes back before B, A goes out first.
 */
#include "foundation/pool/units/UnitGroup.h"

#include "foundation/pool/units/IPoolRestorable.h"
#include "foundation/pool/units/Pool.h"

#include <algorithm>

namespace Modules::General::Pool {

using engine::Ref;
using engine::SceneObject;

SceneObject* UnitGroup::TakeUnit() {
    std::erase(_idleList, nullptr);
    if (_idleList.empty()) {
        if (!_template)
            return nullptr;
        // Goes through _idleList, so that new and waiting copies leave by the same path below.
        _idleList.emplace_back(engine::Instantiate(*_template, _pool.GetIdleAnchor()));
    }
    const Ref<SceneObject> unit = _idleList.front();
    _idleList.erase(_idleList.begin());
    _workList.push_back(unit);
    unit->SetParentInPlace(_pool.GetWorkAnchor());
    return unit.Get();
}

bool UnitGroup::RestoreUnit(SceneObject& unit) {
    // erase returns how many entries it removed, so a copy that already waits or is foreign gives
    // 0 and changes nothing.
    if (!std::erase(_workList, Ref(unit)))
        return false;
    _idleList.emplace_back(unit);
    if (_restoreComponents)
        for (const auto& component : unit.GetComponents())
            if (auto* restorable = component->As<IPoolRestorable>())
                restorable->Restore();
    unit.SetParentInPlace(_pool.GetIdleAnchor());
    return true;
}

PoolUnitStateType UnitGroup::GetState(const SceneObject& unit) const {
    const auto contains = [&unit](const Units& units) {
        return std::ranges::any_of(units, [&](const auto& other) { return other.Get() == &unit; });
    };
    return contains(_workList)   ? PoolUnitStateType::Work
           : contains(_idleList) ? PoolUnitStateType::Idle
                                 : PoolUnitStateType::None;
}

bool UnitGroup::Clear(bool clearWorkList) {
    Clear(_idleList);
    if (clearWorkList)
        Clear(_workList);
    return _workList.empty();
}

void UnitGroup::Clear(Units& units) {
    // Empties the list before the first Destroy, so that code that runs during it can't change the
    // vector being walked.
    for (const Ref<SceneObject>& unit : std::exchange(units, {}))
        if (unit)
            unit->Destroy();
}

}
