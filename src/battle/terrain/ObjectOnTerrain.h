#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Something that stands or walks on the ground.
class ObjectOnTerrain : public Component {
    FIELDS(ObjectOnTerrain, Component)
};

}
