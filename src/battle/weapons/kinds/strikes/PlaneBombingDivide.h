#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A plane that crosses the sky and begins to drop its bombs at the marked place.
class PlaneBombingDivide : public WeaponGeneral {
    FIELDS(PlaneBombingDivide, WeaponGeneral, xOffset, yPosition, angle, velocityRatio)

public:
    PlaneBombingDivide() { actionType = WeaponActionType::BurstFire; }

    // Values for a plane that flies to the right. They are mirrored if the owner stands to the right of the
    // marked place.
    float xOffset = -3000;    ///< Horizontal distance from the marked place to the plane's start.
    float yPosition = 4000;   ///< The plane's y position in the scene at its start.
    float angle = 0;          ///< Direction of the plane's flight in degrees.
    float velocityRatio = 1;  ///< Speed of the plane as a share of the highest speed.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void BurstFireActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

protected:
    virtual void SetStartParameters();  ///< Puts the plane into the sky and starts its flight.

    float TurnAngle(float angle) const;  ///< Mirrors an angle if the plane flies to the left.

private:
    bool _hasBeenActivated = false;
    bool _isPlaneRotated = false;
};

}
