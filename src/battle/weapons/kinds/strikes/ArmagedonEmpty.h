#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Falls from anywhere above the ground, a little towards its middle.
class ArmagedonEmpty : public WeaponGeneralCollision {
    FIELDS(ArmagedonEmpty, WeaponGeneralCollision, velocityRatioMinBorder, velocityRatioMaxBorder,
           velocityAngleRandomRange)

public:
    float velocityRatioMinBorder = 0.2f;
    float velocityRatioMaxBorder = 1;
    float velocityAngleRandomRange = 30;  ///< Degrees.

    void StartMovingAction() override;
};

}
