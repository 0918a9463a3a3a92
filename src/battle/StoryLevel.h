#pragma once

#include "battle/LevelPlayerAndTwoAIVsThreeAI.h"

namespace GameFlow {

/// A match of the story. Its LevelSetup says how strong and how large the opponent is.
class StoryLevel : public LevelPlayerAndTwoAIVsThreeAI {
    FIELDS(StoryLevel, LevelPlayerAndTwoAIVsThreeAI)

public:
    AI& AddAi(Tank& tank) override;
};

}
