#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that calls drones. It plays its sound as soon as it touches the ground.
class AssaultDrones : public Mark {
    FIELDS(AssaultDrones, Mark)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
