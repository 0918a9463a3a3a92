#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// A ground without plains between its slopes.
class TerrainChina : public TerrainBase {
    FIELDS(TerrainChina, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() const override { return GenerateSlopes(false); }
};

}
