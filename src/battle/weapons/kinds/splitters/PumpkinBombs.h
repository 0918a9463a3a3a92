#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bursts where it lands, stays there and hiccups. Each time its children fly farther, and with the last ones
/// it is gone. Its PumpkinBombsLevelUpgradeSettings say how often.
class PumpkinBombs : public WeaponGeneral {
    FIELDS(PumpkinBombs, WeaponGeneral, timeForEmission, velocityIncreaseDelta)

public:
    float timeForEmission = 0.5f;
    float velocityIncreaseDelta = 0.08f;  ///< More speed for each next one, in shares of the highest.

    void ActivationActivity() override;
    void AfterDivideAction() override;

private:
    void Hiccup(float velocityRatio);

    int _activationTactsCount = 0;
    int _dividedElementsCount = 0;
};

}
