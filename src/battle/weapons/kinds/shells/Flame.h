#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Too dark to eat. Where it lands, its shape is burnt into the ground.
class Flame : public WeaponGeneralCollision {
    FIELDS(Flame, WeaponGeneralCollision)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
