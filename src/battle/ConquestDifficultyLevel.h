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
    float cleverness = 0;  ///< How well the bot aims. Not used.
};

/// The enemies that the player fights in one match.
struct ConquestRound {
    FIELDS(ConquestRound, void, conquestTankInfos)

    std::vector<ConquestTankInfo> conquestTankInfos;
};

/// The rounds of a conquest. Each round is a match.
struct ConquestDifficultyLevel {
    FIELDS(ConquestDifficultyLevel, void, conquestRounds)

    std::vector<ConquestRound> conquestRounds;
};

}
