#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Unrolls a rug under its own tank.
class RepairZone : public WeaponGeneral {
    FIELDS(RepairZone, WeaponGeneral)

public:
    void StartMovingAction() override;
};

}
