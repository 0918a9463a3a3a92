#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// Hills of a coast: a plain lies between two slopes, as in a canyon.
class TerrainPort : public TerrainBase {
    FIELDS(TerrainPort, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() const override { return GenerateSlopes(true); }
};

}
