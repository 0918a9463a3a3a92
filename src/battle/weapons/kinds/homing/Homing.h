#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that flies in an arc. When an activation rule applies, it flies straight to a random enemy.
class Homing : public WeaponGeneralCollision {
    FIELDS(Homing, WeaponGeneralCollision, secondLevellocalScale, secondLevelterrainDestroyRadius,
           fourthLevellocalScale, fourthLevelterrainDestroyRadius)

public:
    Homing() { actionType = WeaponActionType::Physic; }

    float secondLevellocalScale = 1.1f;
    float secondLevelterrainDestroyRadius = 2;
    float fourthLevellocalScale = 1.2f;
    float fourthLevelterrainDestroyRadius = 2.5f;

    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
