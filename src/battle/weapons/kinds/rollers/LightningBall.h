#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// Crackles, and rolls farther at each level.
class LightningBall : public HeavyRoller {
    FIELDS(LightningBall, HeavyRoller, movingDistance)

public:
    std::vector<float> movingDistance = {1500};  ///< At each level.

    void PhysicActivity() override;

protected:
    float GetMovingDistance() const override { return AtLevel(movingDistance); }
};

}
