#pragma once

#include "battle/weapons/kinds/homing/DeadWeight.h"

namespace GameFlow {

/// Sways upwards instead, goes wooo, and dives.
class Skull : public DeadWeight {
    FIELDS(Skull, DeadWeight, upMovementDuration, upMovementCicles, pendulumVelocity)

public:
    float upMovementDuration = 0.9f;
    int upMovementCicles = 4;  ///< To one side and then to the other.
    Vec2 pendulumVelocity = {900, 1100};

protected:
    bool DrawLoop(float deltaTime) override;
    void StartDrawLoop() override;

private:
    float _seconds = 0;
};

}
