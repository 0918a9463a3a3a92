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

/// The number of turns for which a patch stays, for each level of its weapon.
class EffectOnTerrainUpgradeSettings : public Component {
    FIELDS(EffectOnTerrainUpgradeSettings, Component, effectOnTerrainLevelSettings)

public:
    std::vector<EffectOnTerrainLevelSettings> effectOnTerrainLevelSettings;
};

}
