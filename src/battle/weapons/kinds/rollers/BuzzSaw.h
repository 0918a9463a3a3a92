#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// Rolls through everybody, and bumps each of them once, or again and again.
class BuzzSaw : public HeavyRoller {
    FIELDS(BuzzSaw, HeavyRoller, damagePeriod)

public:
    float damagePeriod = 100;  ///< Seconds until it can hurt the same tank again.

protected:
    void OnCollision(Tank& tank) override;
};

}
