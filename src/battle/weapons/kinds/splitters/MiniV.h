#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// One of several pieces that spread in a V. When an activation rule applies, each piece curves down.
class MiniV : public MagnetsEmpty {
    FIELDS(MiniV, MagnetsEmpty, stepAngleChange)

public:
    MiniV() { maxIncreaseSpeedCoef = 1; }

    float stepAngleChange = 7;  ///< Degrees that the piece turns in a sixtieth of a second.

    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo&) override { Burst(); }

private:
    float _rotateDirection = 0;  ///< 1: counter-clockwise, -1: clockwise, 0: not turning yet.
};

}
