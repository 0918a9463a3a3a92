#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Marks the parent object of plants and animals on the ground.
class ObjectsOnTerrain : public Component {
    FIELDS(ObjectsOnTerrain, Component)
};

}
