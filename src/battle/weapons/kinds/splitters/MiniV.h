#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// A piece of a V that bends down on both sides. It has no jerk: it turns on until it lands.
class MiniV : public MagnetsEmpty {
    FIELDS(MiniV, MagnetsEmpty, stepAngleChange)

public:
    MiniV() { maxIncreaseSpeedCoef = 1; }

    float stepAngleChange = 7;  ///< Degrees in a sixtieth of a second.

    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo&) override { Burst(); }

private:
    float _rotateDirection = 0;  // 1 is counter-clockwise.
};

}
