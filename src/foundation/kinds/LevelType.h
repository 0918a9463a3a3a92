/*
 * Numbers the kinds of level from 1 to 9, with 0 for none.
 */
#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

NAMED_ENUM(LevelType, int, None = 0, OneVsOneLevel = 1, VsAILevel = 2, TwoVsTwoLevel = 3, Multiplayer = 4,
           Conquest = 5, PlayerAndTwoAIVsThreeAI = 6, LevelTutorial = 7, LevelTournament = 8, StoryLevel = 9)

}
