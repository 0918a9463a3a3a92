#pragma once

#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/weapons/base/Mine.h"

namespace GameFlow {

/// A mine that also digs a crater.
class MineBuffer : public Mine {
    FIELDS(MineBuffer, Mine, terrainDestroyRadius, decalType, decalScale, bezierPlatformType)

public:
    float terrainDestroyRadius = 1.5;  ///< Radius of the crater; 1 is 160 units.
    DecalType decalType = DecalType::Explosion_1;
    float decalScale = 3.6;
    BezierPlatformType bezierPlatformType = BezierPlatformType::SmallExplodeCrater;

    void ExplodeMine() override;
};

}
