#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// Spins over the ground and throws out all that is in it when it stops.
class Shredders : public Bounce {
    FIELDS(Shredders, Bounce)

public:
    void BounceActivity() override;
    void DivideExplosionActivity() override;
};

}
