#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// The animals of a kind on a ground. Their number is random, from minSpawnCount to maxSpawnCount - 1.
struct AnimalInfo {
    FIELDS(AnimalInfo, void, type, minSpawnCount, maxSpawnCount)

    ObjectOnTerrainType type{};
    int minSpawnCount = 0;
    int maxSpawnCount = 1;
};

}
