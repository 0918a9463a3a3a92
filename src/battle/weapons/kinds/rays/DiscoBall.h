#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Flies closed, and opens into what hovers and shines. See DiscoBallDivide.
class DiscoBall : public WeaponGeneral {
    FIELDS(DiscoBall, WeaponGeneral, destroyDelay)

public:
    DiscoBall() { actionType = WeaponActionType::Physic; }

    float destroyDelay = 0;

    void PhysicActivity() override;
};

}
