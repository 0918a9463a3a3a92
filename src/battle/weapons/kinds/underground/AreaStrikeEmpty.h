#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// An invisible projectile. It explodes when an activation rule applies.
class AreaStrikeEmpty : public WeaponGeneral {
    FIELDS(AreaStrikeEmpty, WeaponGeneral)

public:
    AreaStrikeEmpty() { actionType = WeaponActionType::DestroyTerrain; }

    void StartMovingAction() override;
    void DestroyTerrainActivity() override { Burst(); }
};

}
