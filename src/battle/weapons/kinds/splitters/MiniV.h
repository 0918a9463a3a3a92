#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// A piece of a V that bends down on both sides.
class MiniV : public MagnetsEmpty {
    FIELDS(MiniV, MagnetsEmpty, stepAngleChange)

public:
    MiniV() { maxIncreaseSpeedCoef = 1; }

    float stepAngleChange = 420;  ///< Degrees a second.

    void PhysicActivity() override;
    void UpdateWeapon(float deltaTime) override;

private:
    bool _isBending = false;
};

}
