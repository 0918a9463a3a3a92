#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows where its object is in the world, to whoever only reads fields.
class WorldPositionDescriptor : public Component {
    FIELDS(WorldPositionDescriptor, Component, worldPosition)

public:
    Vec3 worldPosition;

    void OnFrame() override;
};

}
