#pragma once

#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

/// A column of fire. It explodes and leaves burning ground.
class FlamePillarEmpty : public AreaStrikeEmpty {
    FIELDS(FlamePillarEmpty, AreaStrikeEmpty)

public:
    void DestroyTerrainActivity() override;
    void ExplosionActions() override { ExplodeHeavily(); }
};

}
