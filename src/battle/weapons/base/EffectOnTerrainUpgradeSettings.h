#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

struct LevelSettings {
    FIELDS(LevelSettings, void, roundCount)

    int roundCount = 2;
};

struct EffectOnTerrainLevelSettings {
    FIELDS(EffectOnTerrainLevelSettings, void, roundSettings)

    LevelSettings roundSettings;
};

/// How long fire, ice or the like stays at each level of the weapon that lays it, from level 1 on.
class EffectOnTerrainUpgradeSettings : public Component {
    FIELDS(EffectOnTerrainUpgradeSettings, Component, effectOnTerrainLevelSettings)

public:
    std::vector<EffectOnTerrainLevelSettings> effectOnTerrainLevelSettings;
};

}
