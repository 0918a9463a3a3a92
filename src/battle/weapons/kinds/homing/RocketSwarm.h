#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// One of several projectiles that fly to an enemy. The camera follows only the first one.
class RocketSwarm : public Homing {
    FIELDS(RocketSwarm, Homing)

public:
    void StartMovingAction() override;
};

}
