#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stops in the air, looks at an enemy for a moment, and fires.
class MinigunTurret : public WeaponGeneral {
    FIELDS(MinigunTurret, WeaponGeneral, startShootDelay)

public:
    float startShootDelay = 1;

    void DivideExplosionActivity() override;
};

}
