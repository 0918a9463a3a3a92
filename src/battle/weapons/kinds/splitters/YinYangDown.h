#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Flies the same arc upside down: through the ground, until it comes out of it. It hurts every tank that it
/// passes, but not its owner.
class YinYangDown : public WeaponGeneral {
    FIELDS(YinYangDown, WeaponGeneral)

public:
    void StartMovingAction() override;
    void StartCollision(const CollisionInfo& collision) override;
    void UpdateWeapon(float deltaTime) override;

private:
    bool _wasInGround = false;
};

}
