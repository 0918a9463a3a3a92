#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A piece of a fan. When an activation rule applies, the middle piece drops and the others turn to their
/// sides. The projectile that has sent them out has to exist until all of them fly.
class MagnetsEmpty : public WeaponGeneral {
    FIELDS(MagnetsEmpty, WeaponGeneral, afterActivateAngle, increaseSpeedStep, maxIncreaseSpeedCoef)

public:
    MagnetsEmpty() { actionType = WeaponActionType::Physic; }

    /// Direction to which pieces on the right turn, in degrees. Mirrored on the left.
    float afterActivateAngle = -35;
    float maxIncreaseSpeedCoef = 1.5f;  ///< Factor for the speed of the middle piece.
    float increaseSpeedStep = 0.1f;     ///< Each next piece to the side has a factor that is this much lower.

    void StartMovingAction() override;
    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void SetSpeedForSpawnedObjects();

    int _placeInFan = 0;  // 0 for the middle piece, negative for those that were sent out before it.
};

}
