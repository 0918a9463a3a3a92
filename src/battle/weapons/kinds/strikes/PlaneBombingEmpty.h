#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bomb that a plane drops.
class PlaneBombingEmpty : public WeaponGeneralCollision {
    FIELDS(PlaneBombingEmpty, WeaponGeneralCollision)

public:
    inline static Event<> OnFirstBombExplosion;  ///< Raised when the first bomb of a plane has exploded.

    void BeforeDestroyActions() override;
};

}
