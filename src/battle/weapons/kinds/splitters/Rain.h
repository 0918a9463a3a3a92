#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that floats on sideways while it pours out its pieces. If a shot has several such
/// projectiles, each one begins a little later.
class Rain : public WeaponGeneralCollision {
    FIELDS(Rain, WeaponGeneralCollision, velocityRatioOnActivation, delayBeforeDivide)

public:
    float velocityRatioOnActivation = 0.25f;  ///< Speed while floating, as a share of the highest speed.
    float delayBeforeDivide = 0.1f;           ///< Delay of each further projectile, in units of 0.4 seconds.

    void StartMovingAction() override;
    void DivideExplosionActivity() override;
};

}
