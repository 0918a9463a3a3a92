#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A projectile that bounces like a rubber ball. It explodes at its last landing, or when it touches a tank.
class SillyBalls : public Bounce {
    FIELDS(SillyBalls, Bounce)

public:
    void HandleCollision(const CollisionInfo& collision) override;
    void BounceActivity() override;
    void DestroyTerrainActivity() override;
};

}
