#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// How many animals of a kind come at a time: from the first number up to but not including the second.
struct AnimalInfo {
    FIELDS(AnimalInfo, void, type, minSpawnCount, maxSpawnCount)

    ObjectOnTerrainType type{};
    int minSpawnCount = 0;
    int maxSpawnCount = 1;
};

}
