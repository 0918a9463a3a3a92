#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// Hills without plains between the slopes.
class TerrainChina : public TerrainBase {
    FIELDS(TerrainChina, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() const override { return GenerateSlopes(false); }
};

}
