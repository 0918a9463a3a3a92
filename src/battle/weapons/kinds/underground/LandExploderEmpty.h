#pragma once

#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

class LandExploderBorder;

/// A tooth of a LandExploder, which looks like a zip fastener.
class LandExploderEmpty : public AreaStrikeEmpty {
    FIELDS(LandExploderEmpty, AreaStrikeEmpty, explosionFrequencyCoeff)

public:
    float explosionFrequencyCoeff = 10;  ///< Number of teeth that explode in a second.

    /// Adds a slider, the left one first. When the tooth explodes, the slider on its side moves to it.
    void AddExploderBorder(LandExploderBorder& border);
    void UpdateWeapon(float deltaTime) override;
    void DestroyTerrainActivity() override;
    void OnDisable() override;

private:
    std::vector<Ref<LandExploderBorder>> _exploderBorders;
    float _timeSinceEnable = 0;
};

}
