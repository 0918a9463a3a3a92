#pragma once

#include "engine/core/Type.h"
#include "foundation/kinds/TankType.h"

#include <vector>

namespace GameFlow {

/// An enemy of a conquest.
struct ConquestTankInfo {
    FIELDS(ConquestTankInfo, void, tankType)

    TankType tankType = TankType::None;
};

/// Those who stand together against the player.
struct ConquestRound {
    FIELDS(ConquestRound, void, conquestTankInfos)

    std::vector<ConquestTankInfo> conquestTankInfos;
};

/// The rounds of a conquest, one match each.
struct ConquestDifficultyLevel {
    FIELDS(ConquestDifficultyLevel, void, conquestRounds)

    std::vector<ConquestRound> conquestRounds;
};

}
