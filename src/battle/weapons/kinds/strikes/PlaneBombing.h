#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that calls a plane to the place where it lands. The projectile disappears at the latest when
/// the plane's first bomb has exploded.
class PlaneBombing : public Mark {
    FIELDS(PlaneBombing, Mark)

public:
    void OnEnable() override;

private:
    void PlaneBombingEmpty_OnFirstBombExplosion() { SetNeedDestroy(); }
};

}
