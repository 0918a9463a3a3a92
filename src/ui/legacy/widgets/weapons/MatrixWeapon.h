#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/WeaponType.h"

namespace GameFlow {

class ArsenaMatrixlWeaponCell;

/// All weapons that tanks can have, in a grid.
class MatrixWeapon : public Component {
    FIELDS(MatrixWeapon, Component, weaponMatrixParentCell, weaponCellTemplate, itemsInLine)

public:
    Ref<SceneObject> weaponMatrixParentCell;  ///< Has a Grid with as many columns.
    Template<ArsenaMatrixlWeaponCell> weaponCellTemplate;
    int itemsInLine = 9;

    /// Marks those that the player has.
    void SetupWeapons();
    void ShowWeapons();
    void HideImmediatelyWeapons();

    /// Null if it is not among them.
    ArsenaMatrixlWeaponCell* GetWeapon(WeaponType type) const;

    /// Lets all others give way.
    void OpenWeapon(ArsenaMatrixlWeaponCell& cell);

    void OnCreate() override;

private:
    std::vector<Ref<ArsenaMatrixlWeaponCell>> _allWeapons;
};

}
