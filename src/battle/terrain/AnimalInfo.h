#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// A kind of animal on a ground. The number of animals is random: at least minSpawnCount, and less than
/// maxSpawnCount.
struct AnimalInfo {
    FIELDS(AnimalInfo, void, type, minSpawnCount, maxSpawnCount)

    ObjectOnTerrainType type{};
    int minSpawnCount = 0;
    int maxSpawnCount = 1;
};

}
