#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that splits once, twice or three times, depending on its level. Each time its pieces fly
/// farther.
class ScatterShot : public WeaponGeneral {
    FIELDS(ScatterShot, WeaponGeneral, delayBetweenActivations, secondLevelActivationCount,
           fourthLevelActivationCount)

public:
    /// The pause between two splits is 0.4 times this number of seconds.
    float delayBetweenActivations = 0.5f;
    int secondLevelActivationCount = 2;
    int fourthLevelActivationCount = 3;

    void DivideExplosionActivity() override;

private:
    Task<> ActivationRoutine();
};

}
