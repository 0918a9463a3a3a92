#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// A piece of a fan that brakes in the air.
class ScatterShotEmpty : public MagnetsEmpty {
    FIELDS(ScatterShotEmpty, MagnetsEmpty, accelerationAfterActivation)

public:
    float accelerationAfterActivation = -10;  ///< Units a second, each second.

    void PhysicActivity() override;
};

}
