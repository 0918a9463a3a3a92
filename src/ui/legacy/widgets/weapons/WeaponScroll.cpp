/*
 * Keeps a scrolling list of weapon cells whose ListIndex matches their position. InitializeWeapons
 * appends to the existing cells, so a caller who wants a new list calls Clear first.
 */
#include "ui/legacy/widgets/weapons/WeaponScroll.h"

namespace GameFlow {

COMPONENT(WeaponScroll)

void WeaponScroll::InitializeWeapons(const Callback& callback, const WeaponCell& cellTemplate,
                                     const std::vector<const WeaponGeneral*>& weapons) {
    for (const WeaponGeneral* weapon : weapons)
        Add(callback, cellTemplate, *weapon);
    ResetContentPosition();
}

void WeaponScroll::Add(const Callback& callback, const WeaponCell& cellTemplate,
                       const WeaponGeneral& weapon) {
    // The first child of the scroll view is the parent of all cells, so it has to exist.
    WeaponCell& cell = Instantiate(cellTemplate, *GetOwner().GetChildren().front());
    cell.Init(weapon);
    cell.ClickCallback = callback;
    _weaponCells.emplace_back(cell);
    UpdateIndexes();
}

void WeaponScroll::Pop(WeaponCell& removed) {
    // A cell that isn't in this list is not destroyed.
    if (std::erase_if(_weaponCells, [&](const auto& cell) { return cell.Get() == &removed; }))
        removed.GetOwner().Destroy();
    ResetContentPosition();
    // After the second of three cells is removed, the third gets index 1.
    UpdateIndexes();
}

void WeaponScroll::Clear() {
    for (const auto& cell : _weaponCells)
        cell->GetOwner().Destroy();
    _weaponCells.clear();
    ResetContentPosition();
}

void WeaponScroll::UpdateIndexes() {
    for (std::size_t i = 0; i < _weaponCells.size(); ++i)
        _weaponCells[i]->ListIndex = int(i);
}

}
