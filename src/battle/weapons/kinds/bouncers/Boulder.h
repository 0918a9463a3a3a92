#pragma once

#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

namespace GameFlow {

/// A projectile that hops back and forth over the place where it has landed. At each landing it hurts the
/// tank that it touches, and at the final one it explodes.
class Boulder : public BounceExplosion {
    FIELDS(Boulder, BounceExplosion, firstLevelBounceCount, secondLevelBounceCount,
           fourthLevelTerrainDestroyRadius)

public:
    int firstLevelBounceCount = 3;
    int secondLevelBounceCount = 3;
    float fourthLevelTerrainDestroyRadius = 2.5f;  ///< Radius of the final crater from level 5 on.

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
};

}
