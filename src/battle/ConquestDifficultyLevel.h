#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// An enemy of a conquest.
struct ConquestTankInfo {
    FIELDS(ConquestTankInfo, void, tankType, cleverness)

    TankType tankType{};
    float cleverness = 0;  ///< For bots that are not all alike; they don't ask for it yet.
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
