#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// A projectile that flies to a random enemy near the projectile's start.
class Wildfire : public Homing {
    FIELDS(Wildfire, Homing, radius)

public:
    float radius = 2500;

    void PhysicActivity() override;
};

}
