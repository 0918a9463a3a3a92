#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// Goes for an enemy that is close to where it was sent out.
class Wildfire : public Homing {
    FIELDS(Wildfire, Homing, radius)

public:
    float radius = 2500;

    void PhysicActivity() override;
};

}
