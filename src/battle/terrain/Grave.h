#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// The tombstone of a tank.
class Grave : public Component {
    FIELDS(Grave, Component)

public:
    /// Falls onto the wreck of a tank.
    void StartGrave(bool isPlayerTank, Tank& tank);
};

}
