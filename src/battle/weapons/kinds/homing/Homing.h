#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Flies in an arc until it has seen enough. Then it goes straight for an enemy.
class Homing : public WeaponGeneral {
    FIELDS(Homing, WeaponGeneral, secondLevellocalScale, secondLevelterrainDestroyRadius,
           fourthLevellocalScale, fourthLevelterrainDestroyRadius, aimingVelocityRatio)

public:
    Homing() { actionType = WeaponActionType::Physic; }

    float secondLevellocalScale = 1.1f;
    float secondLevelterrainDestroyRadius = 2;
    float fourthLevellocalScale = 1.2f;
    float fourthLevelterrainDestroyRadius = 2.5f;
    float aimingVelocityRatio = 1;  ///< How fast it goes for the enemy, in shares of its highest speed.

    void WeaponLevelActivity() override;
    void PhysicActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;

protected:
    /// Null if it keeps its course.
    virtual Tank* ChooseTarget() const;
};

}
