#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that shakes the camera hard when it hits a tank.
class JackhammerEmpty : public WeaponGeneral {
    FIELDS(JackhammerEmpty, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
