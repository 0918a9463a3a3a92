#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A leaf that sails to one side and back again and sinks all the time. Its template needs two activation
/// rules of type Position: the first one turns the leaf on the left, the second one on the right.
class BeaconEmpty : public WeaponGeneral {
    FIELDS(BeaconEmpty, WeaponGeneral, clampDistance, spawnVelocityRatio, secondLevelClampDistance)

public:
    BeaconEmpty() { actionType = WeaponActionType::Physic; }

    float clampDistance = 1000;       ///< Distance between the two places where the leaf turns.
    float spawnVelocityRatio = 0.9f;  ///< Speed of the leaf at its start as a share of the highest speed.
    float secondLevelClampDistance = 2000;  ///< Distance between the turning places from level 2 on.

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;

protected:
    virtual void OnCollide(const CollisionInfo& collision);

private:
    void ChangeAngle();
};

}
