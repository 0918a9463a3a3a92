#pragma once

#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

namespace GameFlow {

/// One of several pieces that spread like a fan. It slows down in the air when an activation rule applies.
class ScatterShotEmpty : public MagnetsEmpty {
    FIELDS(ScatterShotEmpty, MagnetsEmpty, accelerationAfterActivation)

public:
    /// Acceleration that slows down the piece, in units per second squared.
    float accelerationAfterActivation = -10;

    void PhysicActivity() override;
};

}
