#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that calls a plane, and disappears at the latest with the plane's first bomb.
class PlaneBombing : public Mark {
    FIELDS(PlaneBombing, Mark)

public:
    void OnEnable() override;

private:
    void PlaneBombingEmpty_OnFirstBombExplosion() { SetNeedDestroy(); }
};

}
