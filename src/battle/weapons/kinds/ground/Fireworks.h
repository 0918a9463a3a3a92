#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A star that bursts once more on the ground.
class Fireworks : public Napalm {
    FIELDS(Fireworks, Napalm)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
