#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bullet of a MachineGun. It shakes the camera when it hits a tank.
class MachineGunEmpty : public WeaponGeneralCollision {
    FIELDS(MachineGunEmpty, WeaponGeneralCollision)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
