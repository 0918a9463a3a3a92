#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that opens in the air. Its pieces fly at an enemy nearby, or simply fall if there is none.
class Shrapnel : public WeaponGeneralCollision {
    FIELDS(Shrapnel, WeaponGeneralCollision, tankDetectDistance, childArcFlyVelocity)

public:
    float tankDetectDistance = 1500;
    float childArcFlyVelocity = 0.2f;  ///< Speed of the falling pieces as a share of their highest speed.

    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    Ref<Tank> _targetTank;
};

}
