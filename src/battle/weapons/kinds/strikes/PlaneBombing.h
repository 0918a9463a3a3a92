#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A mark that calls a plane. The mark disappears at the latest when the plane's first bomb has exploded.
class PlaneBombing : public Mark {
    FIELDS(PlaneBombing, Mark)

public:
    void OnEnable() override;

private:
    void PlaneBombingEmpty_OnFirstBombExplosion() { SetNeedDestroy(); }
};

}
