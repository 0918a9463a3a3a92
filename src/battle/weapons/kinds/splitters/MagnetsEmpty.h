#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A piece of a fan. When an activation rule applies, the middle piece drops and the others turn to their
/// sides. The projectile that has sent them out has to exist until all of them fly.
class MagnetsEmpty : public WeaponGeneral {
    FIELDS(MagnetsEmpty, WeaponGeneral, afterActivateAngle, increaseSpeedStep, maxIncreaseSpeedCoef)

public:
    MagnetsEmpty() { actionType = WeaponActionType::Physic; }

    /// Direction to which pieces on the right turn, in degrees. The direction is mirrored for pieces on the
    /// left.
    float afterActivateAngle = -35;
    float maxIncreaseSpeedCoef = 1.5f;  ///< Factor for the speed of the middle piece.
    float increaseSpeedStep = 0.1f;  ///< Each next piece to the side is slower: its factor is lower by this.

    void StartMovingAction() override;
    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void SetSpeedForSpawnedObjects();

    // Place of the piece: 0 in the middle, and negative for pieces that were sent out before the middle one.
    int _placeInFan = 0;
};

}
