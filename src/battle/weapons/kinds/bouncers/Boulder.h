#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A heavy thing that hops to and fro over the place where it has landed. It hurts whom it meets, and bursts
/// in the end.
class Boulder : public Bounce {
    FIELDS(Boulder, Bounce, firstLevelBounceCount, secondLevelBounceCount, fourthLevelTerrainDestroyRadius)

public:
    int firstLevelBounceCount = 3;
    int secondLevelBounceCount = 3;
    float fourthLevelTerrainDestroyRadius = 2.5f;

    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BounceActivity() override;
};

}
