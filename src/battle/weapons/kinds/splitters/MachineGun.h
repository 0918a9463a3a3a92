#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Fires a burst out of the barrel. The camera looks at where that will end.
class MachineGun : public WeaponGeneral {
    FIELDS(MachineGun, WeaponGeneral)

public:
    void StartMovingAction() override;
};

}
