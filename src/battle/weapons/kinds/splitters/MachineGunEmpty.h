#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// One stitch of many. Whoever is hit feels it.
class MachineGunEmpty : public WeaponGeneralCollision {
    FIELDS(MachineGunEmpty, WeaponGeneralCollision)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
