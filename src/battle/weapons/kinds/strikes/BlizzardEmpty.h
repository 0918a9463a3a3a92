#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A projectile that freezes the tanks which its explosion reaches: they can't drive until the ice melts.
class BlizzardEmpty : public Napalm {
    FIELDS(BlizzardEmpty, Napalm)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
