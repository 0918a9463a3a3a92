#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// One of many that all go for an enemy.
class RocketSwarm : public Homing {
    FIELDS(RocketSwarm, Homing)
};

}
