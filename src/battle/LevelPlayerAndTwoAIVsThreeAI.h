#pragma once

#include "battle/LevelPlayerAndOneAiVsTwoAI.h"

namespace GameFlow {

/// Three against three.
class LevelPlayerAndTwoAIVsThreeAI : public LevelPlayerAndOneAiVsTwoAI {
    FIELDS(LevelPlayerAndTwoAIVsThreeAI, LevelPlayerAndOneAiVsTwoAI)
};

}
