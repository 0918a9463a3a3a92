#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Sinks a little, lets fall pairs of bulbs, wider each time, and is drawn up again.
class LightningDrone : public WeaponGeneral {
    FIELDS(LightningDrone, WeaponGeneral, droneFlightLength, droneSpeed, stepAngle, delayDivide)

public:
    LightningDrone() { actionType = WeaponActionType::Physic; }

    float droneFlightLength = 300;
    float droneSpeed = 700;
    float stepAngle = 14;      ///< Each pair leans so much farther out,
    float delayDivide = 0.2f;  ///< and comes so much later.

    void PhysicActivity() override;

private:
    Task<> Work();
    Task<> Climb(float speed);
};

}
