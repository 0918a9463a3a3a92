#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

class ObjectOnTerrain : public Component {};

class ObjectsOnTerrainManager : public SingletonComponent<ObjectsOnTerrainManager> {
    FIELDS(ObjectsOnTerrainManager, SingletonComponent<ObjectsOnTerrainManager>)

public:
    std::vector<Ref<ObjectOnTerrain>> objectsOnTerrainList;
};

}
