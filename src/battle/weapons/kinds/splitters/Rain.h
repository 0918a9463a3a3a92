#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that floats on sideways while it pours out its pieces. If a shot has several such
/// projectiles, each one begins a little later.
class Rain : public WeaponGeneralCollision {
    FIELDS(Rain, WeaponGeneralCollision, velocityRatioOnActivation, delayBeforeDivide)

public:
    /// Speed of the floating projectile as a share of the highest speed.
    float velocityRatioOnActivation = 0.25f;
    /// Each further projectile of a shot begins later by 0.4 times this number of seconds.
    float delayBeforeDivide = 0.1f;

    void StartMovingAction() override;
    void DivideExplosionActivity() override;
};

}
