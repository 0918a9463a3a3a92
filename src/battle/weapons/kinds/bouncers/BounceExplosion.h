#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A projectile that explodes at each landing. It lands only once unless a subclass raises bounceCount.
class BounceExplosion : public Bounce {
    FIELDS(BounceExplosion, Bounce)

public:
    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
