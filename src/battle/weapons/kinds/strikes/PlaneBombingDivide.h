#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Crosses the sky above the mark, and lets fall what it carries from there on.
class PlaneBombingDivide : public WeaponGeneral {
    FIELDS(PlaneBombingDivide, WeaponGeneral, xOffset, yPosition, angle, velocityRatio)

public:
    PlaneBombingDivide() { actionType = WeaponActionType::BurstFire; }

    // For a flight to the right. It is mirrored if its owner stands to the right of the mark.
    float xOffset = -3000;   ///< Where it begins, seen from the mark,
    float yPosition = 4000;  ///< and at which height of the scene.
    float angle = 0;
    float velocityRatio = 1;  ///< Of its highest speed.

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
