#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

class EffectHolder;

/// What it calls comes up in a bed of flowers.
class Graves : public GeyserStrike {
    FIELDS(Graves, GeyserStrike, onTerrainEffect, distanceBetweenEffects)

public:
    Template<EffectHolder> onTerrainEffect;  ///< One piece of the bed.
    int distanceBetweenEffects = 4;          ///< Points of the surface.

    void AirStrikeActivity() override;
    void BeforeDestroyActions() override;

private:
    void CreateEffects();

    std::vector<Ref<EffectHolder>> _effectsOnTerrain;
};

}
