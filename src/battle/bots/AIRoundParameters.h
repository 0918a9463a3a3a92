#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How strongly bots miss in one of their turns: the error of the shot is multiplied by a random number
/// between minMultiplyer and maxMultiplyer. The last entry also holds for turns that aren't listed.
class AIRoundParameters {
    FIELDS(AIRoundParameters, void, round, minMultiplyer, maxMultiplyer)

public:
    int round = 0;  ///< Number of the bot's own turn, from 1 on.
    float minMultiplyer = 0;
    float maxMultiplyer = 0;
};

}
