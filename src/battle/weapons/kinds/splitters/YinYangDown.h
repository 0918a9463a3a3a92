#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Flies the same arc upside down: through the ground, and bursts where it comes out of it.
class YinYangDown : public WeaponGeneral {
    FIELDS(YinYangDown, WeaponGeneral)

public:
    void StartMovingAction() override;
    void StartCollision(const CollisionInfo&) override {}
    void EndCollision(const CollisionInfo& collision) override;
};

}
