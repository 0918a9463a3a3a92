#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// The player or place for which a tank is being chosen.
NAMED_ENUM(TankSelectionType, int, Simple = 0, VsFriendFirst = 1, VsFriendSecond = 2, TournamentFirst = 3,
           TournamentSecond = 4)

}
