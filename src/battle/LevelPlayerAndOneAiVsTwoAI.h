#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// Two against two. The player has a bot at the side.
class LevelPlayerAndOneAiVsTwoAI : public Level {
    FIELDS(LevelPlayerAndOneAiVsTwoAI, Level)
};

}
