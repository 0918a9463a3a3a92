#pragma once

#include "battle/terrain/ObjectsOnTerrainManager.h"

namespace GameFlow {

class AnimalObject : public ObjectOnTerrain {
public:
    virtual void DestroyObject() { GetOwner().Destroy(); }
};

}
