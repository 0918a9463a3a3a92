#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Crosses the sky above the mark, and lets fall what it carries as it comes near.
class PlaneBombingDivide : public WeaponGeneral {
    FIELDS(PlaneBombingDivide, WeaponGeneral, xOffset, yPosition, angle, releaseDistance)

public:
    PlaneBombingDivide() { actionType = WeaponActionType::BurstFire; }

    float xOffset = 3500;         ///< It comes from so far away, on its owner's side,
    float yPosition = 2200;       ///< so high above the mark.
    float angle = 0;              ///< Of its flight, if it flies to the right.
    float releaseDistance = 900;  ///< Before the mark.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    bool _hasBeenActivated = false;
    bool _isToLeft = false;
};

}
