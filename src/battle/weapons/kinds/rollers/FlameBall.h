#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

/// A roller that throws out its pieces when it begins to roll.
class FlameBall : public HeavyRoller {
    FIELDS(FlameBall, HeavyRoller, fourthLevelTerrainDestriyRadius)

public:
    float fourthLevelTerrainDestriyRadius = 2.5f;

    void WeaponLevelActivity() override;

protected:
    void ActivateOnStart() override;
};

}
