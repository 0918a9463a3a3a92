#pragma once

#include "battle/weapons/kinds/homing/DeadWeight.h"

namespace GameFlow {

/// Sways upwards instead, goes wooo, and dives.
class Skull : public DeadWeight {
    FIELDS(Skull, DeadWeight, upMovementDuration, upMovementCicles, pendulumVelocity, finalVelocity)

public:
    float upMovementDuration = 1;
    int upMovementCicles = 4;  ///< To one side and then to the other.
    Vec2 pendulumVelocity = {900, 1100};
    float finalVelocity = -300;  ///< Upwards, before it dives.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

protected:
    void StartDrawLoop() override;

private:
    float _currentUpMovementDuration = 0;
};

}
