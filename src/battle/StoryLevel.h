#pragma once

#include "battle/LevelPlayerAndTwoAIVsThreeAI.h"

namespace GameFlow {

/// A match of the story: the opponent is as strong and as large as the level says.
class StoryLevel : public LevelPlayerAndTwoAIVsThreeAI {
    FIELDS(StoryLevel, LevelPlayerAndTwoAIVsThreeAI)

public:
    AI& AddAi(Tank& tank) override;
};

}
