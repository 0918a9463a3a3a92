#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Bursts wherever it lands. By itself it lands only once.
class BounceExplosion : public Bounce {
    FIELDS(BounceExplosion, Bounce)

public:
    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
