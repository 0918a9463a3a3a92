#pragma once

#include "ui/battle/versus/MatrixWeaponCell.h"

namespace GameFlow {

struct GUIWeapon;

/// A card in the grid of all weapons. It is grey until the player has the weapon.
class ArsenaMatrixlWeaponCell : public MatrixWeaponCell {
    FIELDS(ArsenaMatrixlWeaponCell, MatrixWeaponCell, stars, starColorLocked, starColorUnlocked, starsScale,
           wavePositionCoefficient)

public:
    static constexpr float WAVE_MAX_INDEX = 4;  ///< No wave goes farther than so many cards.

    std::vector<Ref<Sprite>> stars;
    Color starColorLocked;
    Color starColorUnlocked;
    Vec2 starsScale = {0.7f, 0.67f};
    float wavePositionCoefficient = 60;  ///< How far a wave pushes its neighbours.

    void Initialize(const GUIWeapon& weapon, bool isAvailable, int indexX, int indexY);
    WeaponType CurrentWeaponType() const { return _weaponType; }
    int CurrentIndexX() const { return _indexX; }
    int CurrentIndexY() const { return _indexY; }

    void Show();
    void Hide(bool immediately = false);

    /// Gives way to a card that so many cards away lands in its place.
    void Wave(bool isCentral, Vec2 shift);

    void OnCreate() override;

private:
    WeaponType _weaponType = WeaponType::None;
    int _indexX = 0;
    int _indexY = 0;
};

}
