#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// One of several pieces that spread like a fan. It slows down in the air when an activation rule applies.
class ScatterShotEmpty : public MagnetsEmpty {
    FIELDS(ScatterShotEmpty, MagnetsEmpty, accelerationAfterActivation)

public:
    float accelerationAfterActivation = -10;  ///< In units per second squared.

    void PhysicActivity() override;
};

}
