#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Lands with a jerk, and what is in it begins to turn. See SpinnerShotEmpty.
class SpinnerShot : public WeaponGeneral {
    FIELDS(SpinnerShot, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
