#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// A piece of a fan. It slows down in the air when an activation rule applies.
class ScatterShotEmpty : public MagnetsEmpty {
    FIELDS(ScatterShotEmpty, MagnetsEmpty, accelerationAfterActivation)

public:
    float accelerationAfterActivation = -10;  ///< Acceleration in units per second squared.

    void PhysicActivity() override;
};

}
