#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Rises out of the ground with a bang, stares for a while, and goes off with all others.
class GravesEmpty : public WeaponGeneral {
    FIELDS(GravesEmpty, WeaponGeneral, riseSeconds, beforeDestroyDelay, delayPerNumber, height)

public:
    float riseSeconds = 0.2f;
    float height = 120;               ///< Above the ground.
    float beforeDestroyDelay = 1.6f;  ///< From the first one's rise to the end of all,
    float delayPerNumber = 0.1f;      ///< so each later one waits so much less.

    void StartMovingAction() override;

private:
    Task<> Rise();
};

}
