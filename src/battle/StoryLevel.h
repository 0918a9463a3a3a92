#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// A match of the story: the opponent is as strong and as large as the level says.
class StoryLevel : public Level {
    FIELDS(StoryLevel, Level)

public:
    AI& AddAi(Tank& tank) override;
};

}
