#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A projectile that calls its pieces at its last landing. They fall all over the ground.
class Armagedon : public Bounce {
    FIELDS(Armagedon, Bounce)

public:
    void BounceActivity() override;
    void BurstFireActivity() override;
};

}
