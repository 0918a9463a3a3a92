#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Takes a share off every hit on its tank.
class TankDefensiveProtocol : public Component {
    FIELDS(TankDefensiveProtocol, Component, DamageDecreasePercent)

public:
    float DamageDecreasePercent = 0;
};

}
