#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that flies its arc upside down, through the ground. It explodes where it comes out.
class YinYangDown : public WeaponGeneral {
    FIELDS(YinYangDown, WeaponGeneral)

public:
    void StartMovingAction() override;
    void StartCollision(const CollisionInfo&) override {}
    void EndCollision(const CollisionInfo& collision) override;
};

}
