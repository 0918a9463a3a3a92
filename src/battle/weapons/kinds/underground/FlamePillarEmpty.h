#pragma once

#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

/// A column of fire. The ground goes on burning.
class FlamePillarEmpty : public AreaStrikeEmpty {
    FIELDS(FlamePillarEmpty, AreaStrikeEmpty)

public:
    void DestroyTerrainActivity() override;
    void ExplosionActions() override { ExplodeHeavily(); }
};

}
