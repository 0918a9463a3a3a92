#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that stands on the slope like a mine, and explodes when an activation rule applies.
class MineFieldEmpty : public WeaponGeneral {
    FIELDS(MineFieldEmpty, WeaponGeneral)

public:
    MineFieldEmpty() { actionType = WeaponActionType::Explosion; }

    void StartCollision(const CollisionInfo& collision) override;
    void ExplosionActions() override;
};

}
