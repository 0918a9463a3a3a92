#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class TankDefensiveProtocol;

/// Takes something off every hit on its own tank for some rounds.
class DefensiveProtocol : public WeaponGeneral {
    FIELDS(DefensiveProtocol, WeaponGeneral, tankDefensiveProtocolTemplate, damageDecreasePercent,
           firstLevelRoundCount, secondLevelRoundCount, thirdLevelRoundCount, fourthLevelRoundCount,
           fiveLevelRoundCount)

public:
    Template<TankDefensiveProtocol> tankDefensiveProtocolTemplate;
    float damageDecreasePercent = 30;

    // How long it holds at each level.
    int firstLevelRoundCount = 4;
    int secondLevelRoundCount = 6;
    int thirdLevelRoundCount = 8;
    int fourthLevelRoundCount = 10;
    int fiveLevelRoundCount = 12;  ///< And at level 6.

    void StartMovingAction() override;

private:
    int GetRoundCount() const;
    void SetDefenseProtocolOnTank() const;
};

}
