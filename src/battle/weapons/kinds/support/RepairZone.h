#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

/// Never leaves its own tank, and lays what it calls around that.
class RepairZone : public GeyserStrike {
    FIELDS(RepairZone, GeyserStrike)

public:
    void StartMovingAction() override;
    void BounceActivity() override {}
};

}
