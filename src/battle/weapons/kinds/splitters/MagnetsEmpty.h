#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// One of several pieces that spread like a fan. When an activation rule applies, the middle piece drops and
/// the others turn to their sides. ParentWeapon has to exist until all pieces fly, because each piece asks it
/// how many there are.
class MagnetsEmpty : public WeaponGeneral {
    FIELDS(MagnetsEmpty, WeaponGeneral, afterActivateAngle, increaseSpeedStep, maxIncreaseSpeedCoef)

public:
    MagnetsEmpty() { actionType = WeaponActionType::Physic; }

    float afterActivateAngle = -35;  ///< Direction of pieces on the right, in degrees. Mirrored on the left.
    float maxIncreaseSpeedCoef = 1.5f;  ///< Factor for the speed of the middle piece.
    float increaseSpeedStep = 0.1f;     ///< The factor falls by this with each piece to the side.

    void StartMovingAction() override;
    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void SetSpeedForSpawnedObjects();

    // Place of the piece: 0 in the middle, and negative for pieces that were sent out before the middle one.
    int _placeInFan = 0;
};

}
