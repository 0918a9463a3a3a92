#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Carries a mine down to the ground: that which its WeaponEffect names.
class MineStrikeEmpty : public WeaponGeneral {
    FIELDS(MineStrikeEmpty, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
