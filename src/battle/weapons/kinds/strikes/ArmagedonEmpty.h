#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that falls from a random place above the ground, slanting towards the middle.
class ArmagedonEmpty : public WeaponGeneralCollision {
    FIELDS(ArmagedonEmpty, WeaponGeneralCollision, velocityRatioMinBorder, velocityRatioMaxBorder,
           velocityAngleRandomRange)

public:
    float velocityRatioMinBorder = 0.2f;
    float velocityRatioMaxBorder = 1;
    /// The projectile leans away from straight down by up to this many degrees.
    float velocityAngleRandomRange = 30;

    void StartMovingAction() override;
};

}
