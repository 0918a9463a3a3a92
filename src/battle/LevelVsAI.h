#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// A match against a bot whose tank has about the same level as the player's. Only the older interface offers
/// it.
class LevelVsAI : public Level {
    FIELDS(LevelVsAI, Level)
};

}
