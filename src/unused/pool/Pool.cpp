/*
 * Keeps one UnitGroup for each template or class. Taking an object finds its group by id, or
 * creates it on first use. Returning starts from the object alone, so it searches group after
 * group for the matching unit.
 */
#include "unused/pool/Pool.h"

#include <algorithm>

namespace Modules::General::Pool {

using engine::SceneObject;

UnitGroup& Pool::GetUnitGroup(const SceneObject& original) {
    return GetUnitGroup(
        GroupId(original.GetId()),
        [this, original = engine::Ref(original)](UnitGroup& group) -> UnitGroup::UnitPointer {
            // The group can outlive its template, so the template is held by a Ref and checked
            // before each copy.
            if (!original)
                return nullptr;
            return std::make_shared<PoolUnit>(group, engine::Instantiate(*original, *_idleAnchor));
        });
}

UnitGroup& Pool::GetUnitGroup(GroupId id, UnitGroup::Creation createNewUnit) {
    // An existing group keeps its first creation function and setting. std::map never moves its
    // elements, so the units' pointers to their group stay valid.
    return _poolCache.try_emplace(id, *this, std::move(createNewUnit), _restoreComponentsByDefault)
        .first->second;
}

SceneObject* Pool::TakeSceneObject(const SceneObject& original) {
    const UnitGroup::UnitPointer unit = GetUnitGroup(original).TakeUnit();
    return unit ? unit->GetSceneObject() : nullptr;
}

bool Pool::RestoreTarget(const void* target) {
    const UnitGroup::UnitPointer unit = FindTarget(target);
    return unit && unit->Restore();
}

UnitGroup::UnitPointer Pool::FindTarget(const void* target) const {
    for (const auto& [id, group] : _poolCache)
        if (UnitGroup::UnitPointer unit = group.FindUnit(target))
            return unit;
    return nullptr;
}

void Pool::SetRestoreComponentsByDefault(bool value, bool applyForAlreadyCreatedGroups) {
    _restoreComponentsByDefault = value;
    for (auto& [id, group] : _poolCache)
        if (applyForAlreadyCreatedGroups)
            group.SetRestoreComponents(value);
}

void Pool::SetRestoreComponentsForObject(const SceneObject& original, bool value) {
    // Creates a missing group, so this can be set before the first object is taken.
    GetUnitGroup(original).SetRestoreComponents(value);
}

void Pool::ClearGroup(const SceneObject& original, bool clearWorkList) {
    const auto group = _poolCache.find(GroupId(original.GetId()));
    // Erasing a group also drops its own restore setting; a later one starts with the pool's
    // default.
    if (group != _poolCache.end() && group->second.Clear(clearWorkList))
        _poolCache.erase(group);
}

bool Pool::Clear(bool clearWorkList) {
    // erase returns the next group, so the loop header must not advance as well.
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
