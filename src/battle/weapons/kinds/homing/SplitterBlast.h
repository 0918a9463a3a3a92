#pragma once

#include "battle/weapons/kinds/homing/Homing.h"

namespace GameFlow {

/// One of a flock that goes for the nearest enemy.
class SplitterBlast : public Homing {
    FIELDS(SplitterBlast, Homing, tankDetectingDistance)

public:
    float tankDetectingDistance = 2000;

protected:
    Tank* ChooseTarget() const override { return FindNearestEnemy(tankDetectingDistance); }
};

}
