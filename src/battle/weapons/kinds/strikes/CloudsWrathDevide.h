#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A cloud that sends out its pieces: one in the middle, then pairs to both sides. The pieces hang in the air
/// until their own activation rules apply.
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
