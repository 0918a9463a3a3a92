#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A closed disco ball, as a tank fires it. It opens in flight and becomes a DiscoBallDivide.
class DiscoBall : public WeaponGeneral {
    FIELDS(DiscoBall, WeaponGeneral, destroyDelay)

public:
    DiscoBall() { actionType = WeaponActionType::Physic; }

    float destroyDelay = 0;

    void PhysicActivity() override;
};

}
