#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that shakes the camera where it lands. There it becomes a SpinnerShotEmpty.
class SpinnerShot : public WeaponGeneral {
    FIELDS(SpinnerShot, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
