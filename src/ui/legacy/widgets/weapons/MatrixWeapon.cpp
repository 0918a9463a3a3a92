/*
 * Builds a grid with one cell for each weapon type that isn't limited to matches, and passes show,
 * hide and wave requests on to the cells. OnCreate makes the cells once; Fill then gives each its
 * weapon, its place and whether the player has it, and rebuilds the list of available cells.
 * SetupWeapons repeats only the filling, so cells keep their order.
 */
#include "ui/legacy/widgets/weapons/MatrixWeapon.h"

#include "engine/ui/Rectangle.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/widgets/weapons/ArsenaMatrixlWeaponCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(MatrixWeapon)

void MatrixWeapon::OnCreate() {
    const ContentManager& content = ContentManager::Instance();
    std::vector<WeaponType> types;
    for (const GUIWeapon& weapon : content.allWeapons)
        if (std::ranges::count(content.typeOnlyInGame, weapon.type) == 0)
            types.push_back(weapon.type);
    // All cells must exist before Fill, which indexes them and derives the central row from their
    // number.
    for (std::size_t i = 0; i < types.size(); ++i)
        _allWeapons.emplace_back(Instantiate(*weaponCellTemplate, *weaponMatrixParentCell));
    Fill(types);
    for (const auto& cell : _allWeapons) {
        const int x = cell->CurrentIndexX();
        // The central column and x cancel out, which leaves half of the empty places in the last
        // row. The other rows get 0.
        const int columns = GetIndexCentralX() - x - ShiftItemsInLine(x, cell->CurrentIndexY());
        auto& rectangle = cell->GetOwner().Get<Rectangle>();
        rectangle.SetOffset({float(columns) * rectangle.GetWantedSize().x, 0});
    }
}

int MatrixWeapon::ShiftItemsInLine(int indexX, int indexY) const {
    const int count = int(_allWeapons.size());
    // With 22 cards in rows of 9, row 2 holds 4 and has 5 empty places, so its cards move 5 / 2 =
    // 2 columns. With 18 cards no card is in row 2, and nothing moves.
    const int empty = indexY == count / itemsInLine ? itemsInLine - count % itemsInLine : 0;
    return GetIndexCentralX() - indexX - empty / 2;
}

void MatrixWeapon::SetupWeapons() {
    std::vector<WeaponType> types;
    for (const auto& cell : _allWeapons)
        types.push_back(cell->CurrentWeaponType());
    Fill(types);
}

void MatrixWeapon::Fill(const std::vector<WeaponType>& types) {
    const std::vector<WeaponType> opened = ProgressManager::Instance().GetOpenedWeapons();
    _avalaibleWeapons.clear();
    for (int i = 0; i < std::ssize(types); ++i) {
        const Ref<ArsenaMatrixlWeaponCell>& cell = _allWeapons[std::size_t(i)];
        const WeaponType type = types[std::size_t(i)];
        const bool isOpened = std::ranges::count(opened, type) > 0;
        // Index 13 in rows of 9 becomes column 4 of row 1.
        cell->Initialize(*ContentManager::Instance().GetWeaponByType(type), isOpened,
                         {i % itemsInLine, i / itemsInLine, GetIndexCentralX(), GetIndexCentralY()});
        if (isOpened)
            _avalaibleWeapons.push_back(cell);
    }
}

void MatrixWeapon::ShowWeapons() {
    for (const auto& cell : _allWeapons)
        cell->Show();
}

void MatrixWeapon::ShowWeaponCells() {
    for (const auto& cell : _allWeapons)
        cell->ShowCell();
}

void MatrixWeapon::HideWeapons(const Cells& exceptCells) {
    for (const auto& cell : _allWeapons)
        if (std::ranges::count(exceptCells, cell) == 0)
            cell->Hide();
}

void MatrixWeapon::HideImmediatelyWeapons() {
    for (const auto& cell : _allWeapons)
        cell->HideImmediately();
}

ArsenaMatrixlWeaponCell* MatrixWeapon::GetWeapon(WeaponType type) const {
    const auto found = std::ranges::find(_allWeapons, type, &ArsenaMatrixlWeaponCell::CurrentWeaponType);
    return found == _allWeapons.end() ? nullptr : found->Get();
}

void MatrixWeapon::OpenWeapon(ArsenaMatrixlWeaponCell& opened) {
    for (const auto& cell : _allWeapons) {
        // The direction from the opened card to this one, with y growing towards lower row
        // numbers. From column 4, row 1 to column 6, row 0 it is (2, 1).
        const Vec2 away = {float(cell->CurrentIndexX() - opened.CurrentIndexX()),
                           float(opened.CurrentIndexY() - cell->CurrentIndexY())};
        if (cell.Get() != &opened)
            cell->Wave(false, away);
    }
    // The opened card follows once the others have started to move. It may be destroyed during the
    // delay, hence the reference.
    After(0.3, [cell = Ref(opened)] {
        if (cell)
            cell->Wave(true, {});
    });
}

}
