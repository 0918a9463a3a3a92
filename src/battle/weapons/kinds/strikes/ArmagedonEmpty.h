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
    float velocityAngleRandomRange = 30;  ///< Largest deviation from straight down, in degrees.

    void StartMovingAction() override;
};

}
