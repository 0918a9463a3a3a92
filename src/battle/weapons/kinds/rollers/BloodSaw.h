#pragma once

#include "battle/weapons/kinds/rollers/BuzzSaw.h"

namespace GameFlow {

/// Turns round at the end of its way: it has missed a spot. On each way it bumps everybody again.
class BloodSaw : public BuzzSaw {
    FIELDS(BloodSaw, BuzzSaw, turns)

public:
    int turns = 2;

    void DestroyTerrainActivity() override;
};

}
