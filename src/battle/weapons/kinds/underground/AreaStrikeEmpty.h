#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Nobody sees it before it bursts: in the ground, or out of a clear sky.
class AreaStrikeEmpty : public WeaponGeneral {
    FIELDS(AreaStrikeEmpty, WeaponGeneral)

public:
    AreaStrikeEmpty() { actionType = WeaponActionType::DestroyTerrain; }

    void StartMovingAction() override;
    void DestroyTerrainActivity() override { Burst(); }
};

}
