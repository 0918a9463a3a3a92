#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that leaves a mine on the ground. The template's WeaponEffect says which mine.
class MineStrikeEmpty : public WeaponGeneral {
    FIELDS(MineStrikeEmpty, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
