#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class TankShieldBarrier;

/// A weapon that puts a shield around its own tank. A new shield replaces the old one.
class ShieldBarrier : public WeaponGeneral {
    FIELDS(ShieldBarrier, WeaponGeneral, tankShieldBarrierTemplate, firstLevelRoundCount,
           firstLevelBarrierRadius, firstLevelShieldBarrierHealthPointsProtection, secondLevelRoundCount,
           secondLevelBarrierRadius, secondLevelShieldBarrierHealthPointsProtection, thirdLevelRoundCount,
           thirdLevelBarrierRadius, thirdLevelShieldBarrierHealthPointsProtection, fourthLevelRoundCount,
           fourthLevelBarrierRadius, fourthLevelShieldBarrierHealthPointsProtection, fiveLevelRoundCount,
           fiveLevelBarrierRadius, fiveLevelShieldBarrierHealthPointsProtection)

public:
    Template<TankShieldBarrier> tankShieldBarrierTemplate;

    // For each level of the weapon: the number of turns for which the shield stays, its radius, and the
    // damage that it absorbs. Level 6 has the values of level 5.
    int firstLevelRoundCount = 6;
    float firstLevelBarrierRadius = 1000;
    int firstLevelShieldBarrierHealthPointsProtection = 1000;
    int secondLevelRoundCount = 8;
    float secondLevelBarrierRadius = 1000;
    int secondLevelShieldBarrierHealthPointsProtection = 1000;
    int thirdLevelRoundCount = 8;
    float thirdLevelBarrierRadius = 1000;
    int thirdLevelShieldBarrierHealthPointsProtection = 1000;
    int fourthLevelRoundCount = 10;
    float fourthLevelBarrierRadius = 1000;
    int fourthLevelShieldBarrierHealthPointsProtection = 1000;
    int fiveLevelRoundCount = 12;
    float fiveLevelBarrierRadius = 1000;
    int fiveLevelShieldBarrierHealthPointsProtection = 1000;

    void StartMovingAction() override;

private:
    void SetDefenseProtocolOnTank() const;
};

}
