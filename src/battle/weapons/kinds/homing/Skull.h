#pragma once

#include "battle/weapons/kinds/homing/DeadWeight.h"

namespace GameFlow {

/// A projectile that flies like a DeadWeight, but rises in a zigzag instead of flying a loop.
class Skull : public DeadWeight {
    FIELDS(Skull, DeadWeight, upMovementDuration, upMovementCicles, pendulumVelocity, finalVelocity)

public:
    float upMovementDuration = 1;
    /// Number of straight parts of the zigzag. The first one leads to the left.
    int upMovementCicles = 4;
    Vec2 pendulumVelocity = {900, 1100};
    float finalVelocity = -300;  ///< Vertical speed after the zigzag, if there is no enemy to dive at.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

protected:
    void StartDrawLoop() override;

private:
    float _currentUpMovementDuration = 0;
};

}
