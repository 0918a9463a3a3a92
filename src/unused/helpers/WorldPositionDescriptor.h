#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Writes the object's place in the world into a field in each frame, for tools that only read fields.
class WorldPositionDescriptor : public Component {
    FIELDS(WorldPositionDescriptor, Component, worldPosition)

public:
    Vec3 worldPosition;

    void OnFrame() override;
};

}
