#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// A projectile that bounces over the ground. At its last landing it explodes and throws out its pieces.
class Shredders : public Bounce {
    FIELDS(Shredders, Bounce)

public:
    void BounceActivity() override;
    void DivideExplosionActivity() override;
};

}
