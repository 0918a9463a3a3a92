#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that sways down like a falling leaf: it flies to one side and back again, and sinks all the
/// time. Its template needs two activation rules of type Position: the first one makes the projectile turn
/// back on the left, the second one on the right.
class BeaconEmpty : public WeaponGeneral {
    FIELDS(BeaconEmpty, WeaponGeneral, clampDistance, spawnVelocityRatio, secondLevelClampDistance)

public:
    BeaconEmpty() { actionType = WeaponActionType::Physic; }

    float clampDistance = 1000;             ///< Distance between the two turning places.
    float spawnVelocityRatio = 0.9f;        ///< Speed at the start, as a share of the highest speed.
    float secondLevelClampDistance = 2000;  ///< Replaces clampDistance from level 2 on.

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
