#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// A charged ball that rolls farther at each level.
class LightningBall : public HeavyRoller {
    FIELDS(LightningBall, HeavyRoller)

public:
    void StartMovingAction() override;
    void WeaponLevelActivity() override;
};

}
