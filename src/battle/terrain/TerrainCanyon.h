#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// A ground with a plain between every two slopes.
class TerrainCanyon : public TerrainBase {
    FIELDS(TerrainCanyon, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() const override { return GenerateSlopes(true); }
};

}
