#pragma once

#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

class LandExploderBorder;

/// A tooth of a zip. It bursts when the slider on its side has come so far.
class LandExploderEmpty : public AreaStrikeEmpty {
    FIELDS(LandExploderEmpty, AreaStrikeEmpty, explosionFrequencyCoeff)

public:
    float explosionFrequencyCoeff = 10;  ///< Teeth in a second.

    void AddExploderBorder(LandExploderBorder& border);  ///< The left one first.
    void UpdateWeapon(float deltaTime) override;
    void DestroyTerrainActivity() override;
    void OnDisable() override;

private:
    std::vector<Ref<LandExploderBorder>> _exploderBorders;
    float _timeSinceEnable = 0;
};

}
