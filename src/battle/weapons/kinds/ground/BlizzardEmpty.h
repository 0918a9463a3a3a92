#pragma once

#include "battle/weapons/kinds/ground/Napalm.h"

namespace GameFlow {

/// Whoever is near freezes and cannot drive in the next turn.
class BlizzardEmpty : public Napalm {
    FIELDS(BlizzardEmpty, Napalm)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
