#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// A match against a bot that is about as grown as the player's tank.
class LevelVsAI : public Level {
    FIELDS(LevelVsAI, Level)
};

}
