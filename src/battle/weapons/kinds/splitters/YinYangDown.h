#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Flies the same arc upside down: through the ground, until it comes out of it or out of a tank.
class YinYangDown : public WeaponGeneral {
    FIELDS(YinYangDown, WeaponGeneral)

public:
    void StartMovingAction() override;
    void StartCollision(const CollisionInfo&) override {}
    void EndCollision(const CollisionInfo& collision) override;
    void UpdateWeapon(float deltaTime) override;

private:
    bool _wasInGround = false;
};

}
