#pragma once

#include "battle/weapons/kinds/bouncers/BounceExplosion.h"

namespace GameFlow {

/// A frog: it bursts at each landing, and jumps off again a little crookedly.
class Bounsplode : public BounceExplosion {
    FIELDS(Bounsplode, BounceExplosion, firstLevelBounceCount, secondLevelBounceCount, thirdLevelBounceCount)

public:
    int firstLevelBounceCount = 3;
    int secondLevelBounceCount = 4;
    int thirdLevelBounceCount = 5;

    void StartMovingAction() override;
    void WeaponLevelActivity() override;
    void BounceActivity() override;
};

}
