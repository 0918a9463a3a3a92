#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that explodes where it hits: damages the tank that it touches, digs a crater, and leaves a
/// patch. With the action Bounces it explodes at each landing, with Physic only when it hits a tank.
class WeaponGeneralCollision : public WeaponGeneral {
    FIELDS(WeaponGeneralCollision, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
