#pragma once

#include "battle/tanks/TankDefensiveProtocol.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include <vector>

namespace GameFlow {

/// Takes something off every hit on its own tank for some rounds.
class DefensiveProtocol : public WeaponGeneral {
    FIELDS(DefensiveProtocol, WeaponGeneral, tankDefensiveProtocolTemplate, damageDecreasePercent, roundCount)

public:
    Template<TankDefensiveProtocol> tankDefensiveProtocolTemplate;
    float damageDecreasePercent = 50;
    std::vector<int> roundCount = {4, 6, 8, 10, 12};  ///< At each level.

    void StartMovingAction() override;
};

}
