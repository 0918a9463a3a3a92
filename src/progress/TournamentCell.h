#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(ChestsType)

/// The name and the reward of a tournament. Tournaments are numbered from 1, the easiest, to 3.
class TournamentCell {
public:
    static std::string GetTournamentName(int tournamentNumber);
    static ChestsType GetChestTypeByTournamentNumber(int tournamentNumber);
};

}
