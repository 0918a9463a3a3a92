#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that burns a mark into the ground where it lands.
class Flame : public WeaponGeneralCollision {
    FIELDS(Flame, WeaponGeneralCollision)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
