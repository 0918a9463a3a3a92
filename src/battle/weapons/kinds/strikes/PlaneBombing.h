#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Calls a plane, and shows it the place until the first bomb has burst.
class PlaneBombing : public Mark {
    FIELDS(PlaneBombing, Mark)

public:
    void OnEnable() override;

private:
    void PlaneBombingEmpty_OnFirstBombExplosion() { SetNeedDestroy(); }
};

}
