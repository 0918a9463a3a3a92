#pragma once

#include "battle/terrain/TerrainBase.h"

namespace GameFlow {

/// A ground on a coast, with a plain between every two slopes, as in TerrainCanyon.
class TerrainPort : public TerrainBase {
    FIELDS(TerrainPort, TerrainBase)

protected:
    std::vector<Vec2> GenerateKeyFrameProperties() const override { return GenerateSlopes(true); }
};

}
