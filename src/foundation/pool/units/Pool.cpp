/*
 * Keeps one UnitGroup per template id and passes requests on to it. A group comes into being at
 * the first request for its template, and goes when a Clear leaves it with no copy at work.
 */
#include "foundation/pool/units/Pool.h"

#include <algorithm>

namespace Modules::General::Pool {

using engine::SceneObject;

UnitGroup& Pool::GetUnitGroup(const SceneObject& original) {
    // Builds the group only if the id is new; an existing one keeps its own restore setting.
    return _poolCache.try_emplace(original.GetId(), *this, original, _restoreComponentsByDefault)
        .first->second;
}

SceneObject* Pool::TakeSceneObject(const SceneObject& original) {
    return GetUnitGroup(original).TakeUnit();
}

bool Pool::Restore(SceneObject& unit) {
    return std::ranges::any_of(
        _poolCache, [&](auto& entry) { return entry.second.RestoreUnit(unit); });
}

void Pool::SetRestoreComponentsByDefault(bool value, bool applyForAlreadyCreatedGroups) {
    _restoreComponentsByDefault = value;
    for (auto& [id, group] : _poolCache)
        if (applyForAlreadyCreatedGroups)
            group.SetRestoreComponents(value);
}

void Pool::SetRestoreComponentsForObject(const SceneObject& original, bool value) {
    GetUnitGroup(original).SetRestoreComponents(value);
}

void Pool::ClearGroup(const SceneObject& original, bool clearWorkList) {
    const auto group = _poolCache.find(original.GetId());
    // A group with copies at work must stay, because Restore finds them through its work list.
    if (group != _poolCache.end() && group->second.Clear(clearWorkList))
        _poolCache.erase(group);
}

bool Pool::Clear(bool clearWorkList) {
    // erase returns the next group, since the iterator of an erased one can't be advanced.
    for (auto group = _poolCache.begin(); group != _poolCache.end();)
        group = group->second.Clear(clearWorkList) ? _poolCache.erase(group) : std::next(group);
    return _poolCache.empty();
}

int Pool::GetCreatedCount() const {
    int count = 0;
    for (const auto& [id, group] : _poolCache)
        count += group.GetCreatedCount();
    return count;
}

}
