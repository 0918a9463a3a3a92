#pragma once

#include "battle/weapons/kinds/bouncers/MegaDigger.h"

namespace GameFlow {

/// Every landing is a square hole.
class Unicorn : public MegaDigger {
    FIELDS(Unicorn, MegaDigger, craterDepth)

public:
    float craterDepth = 260;

    void CollisionActivity(const CollisionInfo& collision) override;
};

}
