#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// A shield around a tank that takes all hits until it breaks. It also covers tanks that stand close by.
class TankShieldBarrier : public Component {
    FIELDS(TankShieldBarrier, Component, ShieldBarrierRadius, ShieldBarrierHealthPointsProtection)

public:
    float ShieldBarrierRadius = 0;
    int ShieldBarrierHealthPointsProtection = 0;  ///< The damage that it can still take.
    Ref<Tank> OwnerTank;

    void ApplyDamage(int damage);
};

}
