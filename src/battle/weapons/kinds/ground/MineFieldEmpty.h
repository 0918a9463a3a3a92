#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stands on the slope where it lands, and bursts when its own rules say so.
class MineFieldEmpty : public WeaponGeneral {
    FIELDS(MineFieldEmpty, WeaponGeneral)

public:
    MineFieldEmpty() { actionType = WeaponActionType::Explosion; }

    void StartCollision(const CollisionInfo& collision) override;
    void ExplosionActions() override;
};

}
