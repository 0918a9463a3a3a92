#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// An enemy in a conquest, which is a series of matches against several bots.
struct ConquestTankInfo {
    FIELDS(ConquestTankInfo, void, tankType, cleverness)

    TankType tankType{};
    float cleverness = 0;  ///< How well the enemy aims. Not used.
};

/// One match of a conquest, which is a series of matches against bots. Lists the enemies that the player
/// fights at the same time.
struct ConquestRound {
    FIELDS(ConquestRound, void, conquestTankInfos)

    std::vector<ConquestTankInfo> conquestTankInfos;
};

/// A difficulty level of a conquest, which is a series of matches against bots. Each round is one match.
struct ConquestDifficultyLevel {
    FIELDS(ConquestDifficultyLevel, void, conquestRounds)

    std::vector<ConquestRound> conquestRounds;
};

}
