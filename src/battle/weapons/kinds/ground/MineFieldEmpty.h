#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that stands on the slope where it has landed, like a mine. It explodes when one of its
/// activation rules applies.
class MineFieldEmpty : public WeaponGeneral {
    FIELDS(MineFieldEmpty, WeaponGeneral)

public:
    MineFieldEmpty() { actionType = WeaponActionType::Explosion; }

    void StartCollision(const CollisionInfo& collision) override;
    void ExplosionActions() override;
};

}
