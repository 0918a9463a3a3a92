#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A paper ball that a diving plane spits ahead.
class Kamikaze_MachineGun : public WeaponGeneralCollision {
    FIELDS(Kamikaze_MachineGun, WeaponGeneralCollision, kamikazeSpreadAngle)

public:
    int kamikazeSpreadAngle = 12;  ///< Degrees, with the plane in the middle.

    void StartMovingAction() override;
};

}
