#pragma once

#include "battle/LevelPlayerAndOneAiVsTwoAI.h"

namespace GameFlow {

/// A match of three tanks against three. Two bots fight beside the player.
class LevelPlayerAndTwoAIVsThreeAI : public LevelPlayerAndOneAiVsTwoAI {
    FIELDS(LevelPlayerAndTwoAIVsThreeAI, LevelPlayerAndOneAiVsTwoAI)
};

}
