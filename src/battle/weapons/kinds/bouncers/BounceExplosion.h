#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Bursts wherever it lands.
class BounceExplosion : public Bounce {
    FIELDS(BounceExplosion, Bounce)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
