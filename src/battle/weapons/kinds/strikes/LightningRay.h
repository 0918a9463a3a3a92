#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A bolt. It strikes whom it reaches, and can be seen for a moment.
class LightningRay : public WeaponGeneral {
    FIELDS(LightningRay, WeaponGeneral, duration)

public:
    LightningRay() { actionType = WeaponActionType::Physic; }

    float duration = 1;

    void PhysicActivity() override;
};

}
