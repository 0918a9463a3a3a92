#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

/// A weapon that stays at its own tank and places things around it that repair tanks.
class RepairZone : public GeyserStrike {
    FIELDS(RepairZone, GeyserStrike)

public:
    void StartMovingAction() override;
    void BounceActivity() override {}
};

}
