#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Splits once, twice or three times, and each time its pieces fly farther.
class ScatterShot : public WeaponGeneral {
    FIELDS(ScatterShot, WeaponGeneral, delayBetweenActivations, secondLevelActivationCount,
           fourthLevelActivationCount)

public:
    float delayBetweenActivations = 0.5f;  ///< Multiplied by 0.4.
    int secondLevelActivationCount = 2;
    int fourthLevelActivationCount = 3;

    void DivideExplosionActivity() override;

private:
    Task<> ActivationRoutine();
};

}
