#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A cloud that opens in the middle, and then in pairs to both sides. What comes out hangs in the air until
/// its own rules let it go.
class CloudsWrathDevide : public WeaponGeneral {
    FIELDS(CloudsWrathDevide, WeaponGeneral, distanceBetweenEmittedWeapons, destroyDelay)

public:
    CloudsWrathDevide() { actionType = WeaponActionType::Physic; }

    float distanceBetweenEmittedWeapons = 500;
    float destroyDelay = 1;

    void PhysicActivity() override;
    void BeforeDestroyActions() override;

private:
    void EmitAt(int place, int number);
};

}
