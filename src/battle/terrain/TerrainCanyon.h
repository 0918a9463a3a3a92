#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// Canyons have plains between their slopes.
class TerrainCanyon : public TerrainBase {
    FIELDS(TerrainCanyon, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() override { return GenerateHills(false); }
};

}
