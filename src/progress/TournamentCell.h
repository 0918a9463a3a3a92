#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(ChestsType)

/// How a cup is called, and what the winner gets. The cups have numbers from 1, the easiest, to 3.
class TournamentCell {
public:
    static std::string GetTournamentName(int tournamentNumber);
    static ChestsType GetChestTypeByTournamentNumber(int tournamentNumber);
};

}
