#pragma once

#include "battle/weapons/kinds/homing/DeadWeight.h"

namespace GameFlow {

/// A projectile that flies like a DeadWeight, but sways upwards instead of flying a loop.
class Skull : public DeadWeight {
    FIELDS(Skull, DeadWeight, upMovementDuration, upMovementCicles, pendulumVelocity, finalVelocity)

public:
    float upMovementDuration = 1;
    /// Number of moves to one side, first to the left, then to the right, and so on.
    int upMovementCicles = 4;
    Vec2 pendulumVelocity = {900, 1100};
    float finalVelocity = -300;  ///< Vertical speed after the last move, if there is no enemy to dive at.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

protected:
    void StartDrawLoop() override;

private:
    float _currentUpMovementDuration = 0;
};

}
