#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows the windows after the victory in a tournament: ./play --show TournamentTrial.Gold
class TournamentTrial : public Component {
    FIELDS(TournamentTrial, Component, number)

public:
    int number = 1;  ///< Number of the tournament, from 1 to 3.

    void OnStart() override;
};

}
