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

    /// The projectile flies to and fro between two places at this distance from each other.
    float clampDistance = 1000;
    /// Speed at which the projectile starts, as a share of its highest speed.
    float spawnVelocityRatio = 0.9f;
    /// From level 2 of the weapon on, the projectile flies to and fro between two places at this distance
    /// from each other.
    float secondLevelClampDistance = 2000;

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
