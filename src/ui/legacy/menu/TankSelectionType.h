#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What a tank is being chosen for: a match, one of two players, or one of the two positions in a tournament.
NAMED_ENUM(TankSelectionType, int, Simple = 0, VsFriendFirst = 1, VsFriendSecond = 2, TournamentFirst = 3,
           TournamentSecond = 4)

}
