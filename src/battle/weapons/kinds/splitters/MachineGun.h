#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A gun that fires its pieces from the barrel. If the player has fired it, the camera looks at the place
/// where they will hit the ground.
class MachineGun : public WeaponGeneral {
    FIELDS(MachineGun, WeaponGeneral)

public:
    void StartMovingAction() override;
};

}
