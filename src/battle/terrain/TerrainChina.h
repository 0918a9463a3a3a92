#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// A ground in China. Its slopes follow each other without plains between them.
class TerrainChina : public TerrainBase {
    FIELDS(TerrainChina, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() const override { return GenerateSlopes(false); }
};

}
