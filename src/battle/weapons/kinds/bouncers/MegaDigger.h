#pragma once

#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

namespace GameFlow {

/// A projectile that hops straight up and down. At each landing it explodes and digs its hole deeper.
class MegaDigger : public BounceExplosion {
    FIELDS(MegaDigger, BounceExplosion, velocityRatioOnStartBounce, firstLevelBounceCount,
           secondLevelBounceCount, fourthLevelBounceCount)

public:
    float velocityRatioOnStartBounce = 0.35f;
    int firstLevelBounceCount = 3;
    int secondLevelBounceCount = 4;
    int fourthLevelBounceCount = 5;

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
};

}
