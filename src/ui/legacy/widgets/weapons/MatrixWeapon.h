#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)
class ArsenaMatrixlWeaponCell;

/// All weapons that tanks can have, in a grid. Its last row stands in the middle.
class MatrixWeapon : public Component {
    FIELDS(MatrixWeapon, Component, weaponMatrixParentCell, weaponCellTemplate, itemsInLine)

public:
    using Cells = std::vector<Ref<ArsenaMatrixlWeaponCell>>;

    Ref<SceneObject> weaponMatrixParentCell;  ///< Has a Grid with as many columns.
    Template<ArsenaMatrixlWeaponCell> weaponCellTemplate;
    int itemsInLine = 9;

    const Cells& GetAllWeapons() const { return _allWeapons; }
    const Cells& GetAvalaibleWeapons() const { return _avalaibleWeapons; }  ///< Those that the player has.

    /// The column and row in the middle, from where all cards come.
    int GetIndexCentralX() const { return itemsInLine / 2; }
    int GetIndexCentralY() const { return int(_allWeapons.size()) / itemsInLine / 2; }

    /// How many columns to the left of the middle a card stands.
    int ShiftItemsInLine(int indexX, int indexY) const;

    /// Marks those that the player has.
    void SetupWeapons();
    void ShowWeapons();
    void ShowWeaponCells();  ///< At once.
    void HideWeapons(const Cells& exceptCells = {});
    void HideImmediatelyWeapons();

    /// Null if it is not among them.
    ArsenaMatrixlWeaponCell* GetWeapon(WeaponType type) const;

    /// Lets all others give way.
    void OpenWeapon(ArsenaMatrixlWeaponCell& cell);

    void OnCreate() override;

private:
    void Fill(const std::vector<WeaponType>& types);

    Cells _allWeapons;
    Cells _avalaibleWeapons;
};

}
