#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Stops climbing, floats on sideways and pours out all that is in it. Of several each one begins a little
/// later.
class Rain : public WeaponGeneralCollision {
    FIELDS(Rain, WeaponGeneralCollision, velocityRatioOnActivation, delayBeforeDivide)

public:
    float velocityRatioOnActivation = 0.25f;
    float delayBeforeDivide = 0.1f;  ///< For each one before it; multiplied by 0.4.

    void StartMovingAction() override;
    void DivideExplosionActivity() override;
};

}
