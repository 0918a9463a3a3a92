#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A lightning bolt. It explodes at once and stays visible for a moment.
class LightningRay : public WeaponGeneral {
    FIELDS(LightningRay, WeaponGeneral, duration)

public:
    LightningRay() { actionType = WeaponActionType::Physic; }

    float duration = 1;

    void PhysicActivity() override;
};

}
