#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A rubber thing. It bursts after its last hop, or at the first tank it touches.
class SillyBalls : public Bounce {
    FIELDS(SillyBalls, Bounce)

public:
    void HandleCollision(const CollisionInfo& collision) override;
    void BounceActivity() override;
    void DestroyTerrainActivity() override;
};

}
