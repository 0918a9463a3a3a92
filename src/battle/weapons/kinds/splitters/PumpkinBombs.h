#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A pumpkin that explodes where it lands and then throws out pieces several times, farther each time.
/// PumpkinBombsLevelUpgradeSettings say how often.
class PumpkinBombs : public WeaponGeneral {
    FIELDS(PumpkinBombs, WeaponGeneral, timeForEmission, velocityIncreaseDelta)

public:
    float timeForEmission = 0.5f;  ///< Seconds between two throws of pieces.
    /// Each throw is faster than the previous one by this share of the pieces' highest speed.
    float velocityIncreaseDelta = 0.08f;

    void ActivationActivity() override;
    void AfterDivideAction() override;

private:
    void ThrowPieces(float velocityRatio);

    int _activationTactsCount = 0;
    int _dividedElementsCount = 0;
};

}
