#pragma once

#include "battle/terrain/ObjectOnTerrainType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Something that stands or walks on the ground.
class ObjectOnTerrain : public Component {
    FIELDS(ObjectOnTerrain, Component, type)

public:
    ObjectOnTerrainType type = ObjectOnTerrainType::None;
};

}
