#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// A piece of a V that bends down on both sides.
class MiniV : public MagnetsEmpty {
    FIELDS(MiniV, MagnetsEmpty, stepAngleChange)

public:
    MiniV() { maxIncreaseSpeedCoef = 1; }

    float stepAngleChange = 7;  ///< Degrees in a sixtieth of a second.

    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo&) override { Burst(); }

private:
    bool _isBending = false;
};

}
