#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets one look at the end of a cup that was won: ./play --show CupTrial.Gold
class CupTrial : public Component {
    FIELDS(CupTrial, Component, cup)

public:
    int cup = 1;  ///< From 1 to 3.

    void OnStart() override;
};

}
