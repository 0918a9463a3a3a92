#pragma once

#include "battle/weapons/base/Bounce.h"

namespace GameFlow {

/// After its last bounce the sky opens above the whole ground.
class Armagedon : public Bounce {
    FIELDS(Armagedon, Bounce)

public:
    void BounceActivity() override;
    void BurstFireActivity() override;
};

}
