#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// A match of two tanks against two. A bot fights beside the player.
class LevelPlayerAndOneAiVsTwoAI : public Level {
    FIELDS(LevelPlayerAndOneAiVsTwoAI, Level)
};

}
