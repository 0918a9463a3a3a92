#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Opens in the air. What is in it flies at a tank below, or simply falls.
class Shrapnel : public WeaponGeneralCollision {
    FIELDS(Shrapnel, WeaponGeneralCollision, tankDetectDistance, childArcFlyVelocity)

public:
    float tankDetectDistance = 1500;
    float childArcFlyVelocity = 0.2f;  ///< How fast the pieces fall, in shares of their highest speed.

    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    Ref<Tank> _targetTank;
};

}
