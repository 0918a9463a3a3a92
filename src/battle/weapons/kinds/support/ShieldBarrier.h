#pragma once

#include "battle/tanks/TankShieldBarrier.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include <vector>

namespace GameFlow {

/// Puts a shield around its own tank. A new one takes the place of the old one.
class ShieldBarrier : public WeaponGeneral {
    FIELDS(ShieldBarrier, WeaponGeneral, tankShieldBarrierTemplate, roundCount, barrierRadius,
           shieldBarrierHealthPointsProtection)

public:
    Template<TankShieldBarrier> tankShieldBarrierTemplate;
    std::vector<int> roundCount = {6, 8, 8, 10, 12};                              ///< At each level,
    std::vector<int> shieldBarrierHealthPointsProtection = {30, 35, 40, 45, 50};  ///< and what it swallows.
    float barrierRadius = 1000;

    void StartMovingAction() override;
};

}
