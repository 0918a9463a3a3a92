#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that flies straight to the nearest enemy when an activation rule applies.
class SplitterBlast : public WeaponGeneralCollision {
    FIELDS(SplitterBlast, WeaponGeneralCollision, tankDetectingDistance, tankAmingVelocity)

public:
    SplitterBlast() { actionType = WeaponActionType::Physic; }

    float tankDetectingDistance = 2000;
    float tankAmingVelocity = 4000;  ///< Speed of the flight to the enemy, in units a second.

    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
