#pragma once

#include "battle/weapons/kinds/drones/BeaconEmpty.h"

namespace GameFlow {

/// A projectile that looks like a candle, sways down like a falling leaf, and leaves fire where it lands.
class FlameBeaconEmpty : public BeaconEmpty {
    FIELDS(FlameBeaconEmpty, BeaconEmpty)

protected:
    void OnCollide(const CollisionInfo& collision) override;
};

}
