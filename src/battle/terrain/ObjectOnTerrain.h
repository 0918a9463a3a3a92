#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// A plant, prop or animal on the ground.
class ObjectOnTerrain : public Component {
    FIELDS(ObjectOnTerrain, Component, type)

public:
    ObjectOnTerrainType type{};
};

}
