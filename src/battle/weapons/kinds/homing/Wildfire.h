#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// A projectile that flies to an enemy near the place where the projectile has started.
class Wildfire : public Homing {
    FIELDS(Wildfire, Homing, radius)

public:
    float radius = 2500;

    void PhysicActivity() override;
};

}
