#pragma once

#include "battle/terrain/ObjectOnTerrainType.h"

namespace GameFlow {

/// How many animals of a kind come at a time: from the first number up to but not including the second.
struct AnimalInfo {
    FIELDS(AnimalInfo, void, type, minSpawnCount, maxSpawnCount)

    ObjectOnTerrainType type = ObjectOnTerrainType::None;
    int minSpawnCount = 0;
    int maxSpawnCount = 1;
};

}
