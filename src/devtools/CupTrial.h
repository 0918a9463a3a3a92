#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows the windows after the victory in a tournament: ./play --show CupTrial.Gold
class CupTrial : public Component {
    FIELDS(CupTrial, Component, cup)

public:
    int cup = 1;  ///< Number of the tournament, from 1 to 3.

    void OnStart() override;
};

}
