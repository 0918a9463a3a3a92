#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that splits up to three times, depending on its level. Each time its pieces fly farther.
class ScatterShot : public WeaponGeneral {
    FIELDS(ScatterShot, WeaponGeneral, delayBetweenActivations, secondLevelActivationCount,
           fourthLevelActivationCount)

public:
    float delayBetweenActivations = 0.5f;  ///< Between two splits, in units of 0.4 seconds.
    int secondLevelActivationCount = 2;
    int fourthLevelActivationCount = 3;

    void DivideExplosionActivity() override;

private:
    Task<> ActivationRoutine();
};

}
