#pragma once

#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

namespace GameFlow {

/// A projectile that explodes at each landing and jumps back, each time in a slightly different direction.
class Bounsplode : public BounceExplosion {
    FIELDS(Bounsplode, BounceExplosion, firstLevelBounceCount, secondLevelBounceCount, thirdLevelBounceCount)

public:
    int firstLevelBounceCount = 3;
    int secondLevelBounceCount = 4;
    int thirdLevelBounceCount = 5;  ///< Number of bounces from level 4 on.

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void BounceActivity() override;
};

}
