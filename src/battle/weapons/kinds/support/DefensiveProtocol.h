#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class TankDefensiveProtocol;

/// A weapon that protects its own tank. For some turns each hit does less damage.
class DefensiveProtocol : public WeaponGeneral {
    FIELDS(DefensiveProtocol, WeaponGeneral, tankDefensiveProtocolTemplate, damageDecreasePercent,
           firstLevelRoundCount, secondLevelRoundCount, thirdLevelRoundCount, fourthLevelRoundCount,
           fiveLevelRoundCount)

public:
    Template<TankDefensiveProtocol> tankDefensiveProtocolTemplate;
    float damageDecreasePercent = 30;

    // Turns for which the tank is protected, at each level. The last number also holds for level 6.
    int firstLevelRoundCount = 4;
    int secondLevelRoundCount = 6;
    int thirdLevelRoundCount = 8;
    int fourthLevelRoundCount = 10;
    int fiveLevelRoundCount = 12;

    void StartMovingAction() override;

private:
    int GetRoundCount() const;
    void SetDefenseProtocolOnTank() const;
};

}
