#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class ArsenaMatrixlWeaponCell;

/// Shows all weapons that tanks can have, in a grid with a centred last row.
class MatrixWeapon : public Component {
    FIELDS(MatrixWeapon, Component, weaponMatrixParentCell, weaponCellTemplate, itemsInLine)

public:
    using Cells = std::vector<Ref<ArsenaMatrixlWeaponCell>>;

    Ref<SceneObject> weaponMatrixParentCell;  ///< Has a Grid with itemsInLine columns.
    Template<ArsenaMatrixlWeaponCell> weaponCellTemplate;
    int itemsInLine = 9;

    const Cells& GetAllWeapons() const { return _allWeapons; }
    /// The cards of the weapons that the player has.
    const Cells& GetAvalaibleWeapons() const { return _avalaibleWeapons; }

    /// The column and row in the middle of the grid, from which all cards fly to their places.
    int GetIndexCentralX() const { return itemsInLine / 2; }
    int GetIndexCentralY() const { return int(_allWeapons.size()) / itemsInLine / 2; }

    /// Returns how many columns a card is to the left of the middle.
    int ShiftItemsInLine(int indexX, int indexY) const;

    /// Marks the weapons that the player has.
    void SetupWeapons();
    void ShowWeapons();
    void ShowWeaponCells();  ///< Shows the cards without an animation.
    void HideWeapons(const Cells& exceptCells = {});
    void HideImmediatelyWeapons();

    /// Null if the weapon isn't in the grid.
    ArsenaMatrixlWeaponCell* GetWeapon(WeaponType type) const;

    /// Shows a card that the player has got: the other cards make room for a moment.
    void OpenWeapon(ArsenaMatrixlWeaponCell& cell);

    void OnCreate() override;

private:
    void Fill(const std::vector<WeaponType>& types);

    Cells _allWeapons;
    Cells _avalaibleWeapons;
};

}
