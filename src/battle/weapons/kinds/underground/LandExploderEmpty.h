#pragma once

#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

class LandExploderBorder;

/// A piece of the projectile LandExploder. It looks like a tooth of a zip fastener in the ground. The teeth
/// explode in pairs, from both ends of the zip to its middle.
class LandExploderEmpty : public AreaStrikeEmpty {
    FIELDS(LandExploderEmpty, AreaStrikeEmpty, explosionFrequencyCoeff)

public:
    /// Number of teeth of the zip fastener in the ground that explode in a second.
    float explosionFrequencyCoeff = 10;

    /// Gives this tooth of the zip fastener in the ground one of the zip's two sliders. When the tooth
    /// explodes, the slider on its side moves to it. Has to be called for the left slider first.
    void AddExploderBorder(LandExploderBorder& border);
    void UpdateWeapon(float deltaTime) override;
    void DestroyTerrainActivity() override;
    void OnDisable() override;

private:
    std::vector<Ref<LandExploderBorder>> _exploderBorders;
    float _timeSinceEnable = 0;
};

}
