#pragma once

#include "engine/core/Type.h"

namespace GameFlow {

/// How far the bots of a match may miss, by the number of their turn.
class AIRoundParameters {
    FIELDS(AIRoundParameters, void, round, minMultiplyer, maxMultiplyer)

public:
    int round = 0;
    float minMultiplyer = 0;
    float maxMultiplyer = 0;
};

}
