#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that explodes without a crater and leaves fire, slime or flour on the ground.
class Napalm : public WeaponGeneral {
    FIELDS(Napalm, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;

protected:
    /// Freezes the tanks that the explosion reaches. For subclasses that throw ice instead of fire.
    void FreezeTanks() const;
};

}
