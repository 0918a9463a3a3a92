#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stops climbing, floats on sideways and pours out all that is in it.
class Rain : public WeaponGeneral {
    FIELDS(Rain, WeaponGeneral, velocityRatioOnActivation)

public:
    float velocityRatioOnActivation = 0.25f;

    void DivideExplosionActivity() override;
};

}
