#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// One of several projectiles that fly to an enemy. The camera follows the first one and one in the middle.
class RocketSwarm : public Homing {
    FIELDS(RocketSwarm, Homing)

public:
    void StartMovingAction() override;
};

}
