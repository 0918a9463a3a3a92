#include "ui/legacy/widgets/weapons/MatrixWeapon.h"

#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/widgets/weapons/ArsenaMatrixlWeaponCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(MatrixWeapon)

void MatrixWeapon::OnCreate() {
    const ContentManager& content = ContentManager::Instance();
    for (const GUIWeapon& weapon : content.allWeapons) {
        if (std::ranges::count(content.typeOnlyInGame, weapon.type) > 0)
            continue;
        const int number = int(_allWeapons.size());
        auto& cell = Instantiate(*weaponCellTemplate, *weaponMatrixParentCell);
        cell.Initialize(weapon, false, number % itemsInLine, number / itemsInLine);
        _allWeapons.emplace_back(cell);
    }
    SetupWeapons();
}

void MatrixWeapon::SetupWeapons() {
    const std::vector<WeaponType> opened = ProgressManager::Instance().GetOpenedWeapons();
    for (const auto& cell : _allWeapons) {
        const WeaponType type = cell->CurrentWeaponType();
        cell->Initialize(*ContentManager::Instance().GetWeaponByType(type),
                         std::ranges::count(opened, type) > 0, cell->CurrentIndexX(), cell->CurrentIndexY());
    }
}

void MatrixWeapon::ShowWeapons() {
    for (const auto& cell : _allWeapons)
        cell->Show();
}

void MatrixWeapon::HideImmediatelyWeapons() {
    for (const auto& cell : _allWeapons)
        cell->Hide(true);
}

ArsenaMatrixlWeaponCell* MatrixWeapon::GetWeapon(WeaponType type) const {
    const auto found = std::ranges::find(_allWeapons, type, &ArsenaMatrixlWeaponCell::CurrentWeaponType);
    return found == _allWeapons.end() ? nullptr : found->Get();
}

// The card itself comes a little later than the others give way.
void MatrixWeapon::OpenWeapon(ArsenaMatrixlWeaponCell& opened) {
    for (const auto& cell : _allWeapons) {
        const Vec2 away = {float(cell->CurrentIndexX() - opened.CurrentIndexX()),
                           float(opened.CurrentIndexY() - cell->CurrentIndexY())};
        if (cell.Get() != &opened)
            cell->Wave(false, away);
    }
    After(0.3, [cell = Ref(opened)] {
        if (cell)
            cell->Wave(true, {});
    });
}

}
