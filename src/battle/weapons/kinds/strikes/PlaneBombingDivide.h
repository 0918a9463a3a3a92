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
    float releaseDistance = 900;  ///< Before the mark: bombs fly on for a while.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BurstFireActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

protected:
    virtual void SetStartParameters();  ///< Puts it into the sky and lets it fly.

    /// An angle for a flight to the right, mirrored if it comes from there.
    float TurnAngle(float angle) const;

private:
    bool _hasBeenActivated = false;
    bool _isPlaneRotated = false;
};

}
