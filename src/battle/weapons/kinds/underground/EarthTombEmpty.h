#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A heavy stone: slams in, digs itself a pit with straight walls and sinks into it.
class EarthTombEmpty : public WeaponGeneral {
    FIELDS(EarthTombEmpty, WeaponGeneral, craterDepth, sinkSeconds)

public:
    float craterDepth = 260;
    float sinkSeconds = 0.35f;

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    Task<> Sink();
};

}
