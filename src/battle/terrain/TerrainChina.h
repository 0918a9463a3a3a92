#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// Streets here go up and down without a plain.
class TerrainChina : public TerrainBase {
    FIELDS(TerrainChina, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() override { return GenerateHills(true); }
};

}
