#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// What a plane drops.
class PlaneBombingEmpty : public WeaponGeneralCollision {
    FIELDS(PlaneBombingEmpty, WeaponGeneralCollision)

public:
    inline static Event<> OnFirstBombExplosion;  ///< The first one of a row has burst.

    void BeforeDestroyActions() override;
};

}
