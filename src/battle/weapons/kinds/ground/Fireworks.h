#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// A star of a firework. It explodes where it lands and shakes the camera.
class Fireworks : public Napalm {
    FIELDS(Fireworks, Napalm)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
