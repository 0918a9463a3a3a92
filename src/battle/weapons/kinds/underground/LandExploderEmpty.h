#pragma once

#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

class LandExploderBorder;

/// A tooth of the zip fastener that LandExploder shows in the ground. The tooth explodes when the slider on
/// its side reaches it.
class LandExploderEmpty : public AreaStrikeEmpty {
    FIELDS(LandExploderEmpty, AreaStrikeEmpty, explosionFrequencyCoeff)

public:
    float explosionFrequencyCoeff = 10;  ///< Number of the zip's teeth that explode in a second.

    /// Tells the tooth about a slider of the zip. Has to be called for the left slider first.
    void AddExploderBorder(LandExploderBorder& border);
    void UpdateWeapon(float deltaTime) override;
    void DestroyTerrainActivity() override;
    void OnDisable() override;

private:
    std::vector<Ref<LandExploderBorder>> _exploderBorders;
    float _timeSinceEnable = 0;
};

}
