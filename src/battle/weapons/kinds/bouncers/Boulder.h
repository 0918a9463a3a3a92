#pragma once

#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

namespace GameFlow {

/// A heavy thing that hops to and fro over the place where it has landed. It hurts whom it meets, and bursts
/// in the end.
class Boulder : public BounceExplosion {
    FIELDS(Boulder, BounceExplosion, firstLevelBounceCount, secondLevelBounceCount,
           fourthLevelTerrainDestroyRadius)

public:
    int firstLevelBounceCount = 3;
    int secondLevelBounceCount = 3;
    float fourthLevelTerrainDestroyRadius = 2.5f;  ///< From level 5 on.

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
};

}
