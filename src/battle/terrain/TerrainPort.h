#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// A ground on a coast. There is a plain between every two slopes.
class TerrainPort : public TerrainBase {
    FIELDS(TerrainPort, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() const override { return GenerateSlopes(true); }
};

}
