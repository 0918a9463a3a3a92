/*
 * Moves its object to the target's world x and y in each frame; without a target, the object stays
 * where it is.
 */
#include "unused/battle/CopyPosition.h"

namespace GameFlow {

COMPONENT(CopyPosition)

void CopyPosition::OnFrame() {
    if (targetTransform)
        GetTransform().SetWorldPosition(Vec3::From(targetTransform->transform.GetWorldPosition().GetFlat(),
                                                   GetTransform().GetWorldPosition().z));
}

}
