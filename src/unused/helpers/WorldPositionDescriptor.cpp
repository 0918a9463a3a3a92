/*
 * Overwrites the field in each frame, so setting it doesn't move the object.
 */
#include "unused/helpers/WorldPositionDescriptor.h"

namespace GameFlow {

COMPONENT(WorldPositionDescriptor)

void WorldPositionDescriptor::OnFrame() {
    worldPosition = GetTransform().GetWorldPosition();
}

}
