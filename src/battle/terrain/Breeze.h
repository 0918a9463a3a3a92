#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows the wind of the current turn: the particles of this object drift with the wind, and there are more
/// of them in strong wind. The particle effect needs a drag above 0.
class Breeze : public Component {
    FIELDS(Breeze, Component, speed, rate)

public:
    float speed = 1;  ///< Speed of the particles for each unit of the wind.
    float rate = 0;   ///< Particles a second for each unit of the wind.

    void OnFrame() override;
};

}
