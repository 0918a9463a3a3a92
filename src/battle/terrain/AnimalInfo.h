#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class AnimalObject;

/// How many animals of a kind come at a time: from the first number up to but not including the second.
struct AnimalInfo {
    FIELDS(AnimalInfo, void, animal, minSpawnCount, maxSpawnCount)

    Template<AnimalObject> animal;
    int minSpawnCount = 0;
    int maxSpawnCount = 1;
};

}
