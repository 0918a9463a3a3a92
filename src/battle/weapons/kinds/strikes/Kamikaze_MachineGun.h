#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A paper ball that a diving plane fires ahead.
class Kamikaze_MachineGun : public WeaponGeneralCollision {
    FIELDS(Kamikaze_MachineGun, WeaponGeneralCollision, kamikazeSpreadAngle)

public:
    int kamikazeSpreadAngle = 12;  ///< The paper balls spread over this many degrees.

    void StartMovingAction() override;
};

}
