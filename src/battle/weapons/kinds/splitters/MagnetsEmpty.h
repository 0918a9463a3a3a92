#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A piece of a fan: the middle ones are the fastest. At a jerk the middle one drops, and the others swing
/// to their sides. What sends them out must last until they have begun to fly.
class MagnetsEmpty : public WeaponGeneral {
    FIELDS(MagnetsEmpty, WeaponGeneral, afterActivateAngle, increaseSpeedStep, maxIncreaseSpeedCoef)

public:
    MagnetsEmpty() { actionType = WeaponActionType::Physic; }

    float afterActivateAngle = -35;     ///< To the right.
    float maxIncreaseSpeedCoef = 1.5f;  ///< How much faster the middle one is,
    float increaseSpeedStep = 0.1f;     ///< and how much less each one beside it.

    void StartMovingAction() override;
    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void SetSpeedForSpawnedObjects();

    int _placeInFan = 0;  // 0 in the middle, below 0 on the side of the first one.
};

}
