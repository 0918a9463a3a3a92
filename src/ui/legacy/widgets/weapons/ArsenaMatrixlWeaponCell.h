#pragma once

#include "ui/battle/versus/MatrixWeaponCell.h"

namespace GameFlow {

/// A card in the grid of all weapons, with stars for the level of the weapon.
class ArsenaMatrixlWeaponCell : public MatrixWeaponCell {
    FIELDS(ArsenaMatrixlWeaponCell, MatrixWeaponCell, stars, starColorLocked, starColorUnlocked, starsScale)

public:
    std::vector<Ref<Sprite>> stars;
    Color starColorLocked;
    Color starColorUnlocked;
    Vec2 starsScale = {0.7f, 0.67f};

    void Initialize(const GUIWeapon& weapon, bool isAvailable, const Place& place) override;

    void OnCreate() override;
};

}
