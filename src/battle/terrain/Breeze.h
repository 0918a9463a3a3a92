#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows the wind of the turn: the particles of its object drift with it, and the stronger it blows, the more
/// of them there are. They need a drag.
class Breeze : public Component {
    FIELDS(Breeze, Component, speed, rate)

public:
    // For each unit of the wind:
    float speed = 1;  ///< how fast they drift,
    float rate = 0;   ///< and how many are born in a second.

    void OnFrame() override;
};

}
