#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// One of many that all go for an enemy. The camera flies with the first one.
class RocketSwarm : public Homing {
    FIELDS(RocketSwarm, Homing)

public:
    void StartMovingAction() override;
};

}
