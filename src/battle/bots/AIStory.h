#pragma once

#include "battle/bots/AI.h"

namespace GameFlow {

/// Plays an opponent of the story.
class AIStory : public AI {
    FIELDS(AIStory, AI)
};

}
