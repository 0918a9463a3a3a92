#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A leaf: sails to one side, turns, sails to the other, always a little lower. Its template has two rules
/// for positions, the first one for the turn on the left.
class BeaconEmpty : public WeaponGeneral {
    FIELDS(BeaconEmpty, WeaponGeneral, clampDistance, spawnVelocityRatio, secondLevelClampDistance)

public:
    BeaconEmpty() { actionType = WeaponActionType::Physic; }

    float clampDistance = 1000;       ///< Between its turns.
    float spawnVelocityRatio = 0.9f;  ///< How fast it begins.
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
