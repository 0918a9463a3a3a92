#pragma once

#include "battle/weapons/kinds/rollers/BuzzSaw.h"

namespace GameFlow {

/// Turns round at the end of its way: it has missed a spot.
class BloodSaw : public BuzzSaw {
    FIELDS(BloodSaw, BuzzSaw, turns)

public:
    int turns = 2;

    BloodSaw() { damagePeriod = 0.5f; }

protected:
    void EndRoll() override;
};

}
