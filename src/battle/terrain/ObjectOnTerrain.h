#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// Something that stands or walks on the ground.
class ObjectOnTerrain : public Component {
    FIELDS(ObjectOnTerrain, Component, type)

public:
    ObjectOnTerrainType type{};
};

}
