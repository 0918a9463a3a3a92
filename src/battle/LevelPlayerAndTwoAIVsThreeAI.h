#pragma once

#include "battle/LevelPlayerAndOneAiVsTwoAI.h"

namespace GameFlow {

/// Three tanks against three, with two bots beside the player. Only the older interface offers it.
class LevelPlayerAndTwoAIVsThreeAI : public LevelPlayerAndOneAiVsTwoAI {
    FIELDS(LevelPlayerAndTwoAIVsThreeAI, LevelPlayerAndOneAiVsTwoAI)
};

}
