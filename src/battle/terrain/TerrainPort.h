#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// A harbour has plains between its slopes.
class TerrainPort : public TerrainBase {
    FIELDS(TerrainPort, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() override { return GenerateHills(false); }
};

}
