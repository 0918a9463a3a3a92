#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// An enemy in a conquest.
struct ConquestTankInfo {
    FIELDS(ConquestTankInfo, void, tankType, cleverness)

    TankType tankType{};
    float cleverness = 0;  ///< How well the enemy aims. Never read.
};

/// One match of a conquest: the enemies that the player fights at the same time.
struct ConquestRound {
    FIELDS(ConquestRound, void, conquestTankInfos)

    std::vector<ConquestTankInfo> conquestTankInfos;
};

/// All matches of a conquest, at one level of difficulty.
struct ConquestDifficultyLevel {
    FIELDS(ConquestDifficultyLevel, void, conquestRounds)

    std::vector<ConquestRound> conquestRounds;
};

}
