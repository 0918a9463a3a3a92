#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// Two tanks against two, with a bot beside the player. Its type is TwoVsTwoLevel. Only the older interface
/// offers it.
class LevelPlayerAndOneAiVsTwoAI : public Level {
    FIELDS(LevelPlayerAndOneAiVsTwoAI, Level)
};

}
