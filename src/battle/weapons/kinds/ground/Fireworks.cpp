/*
 * Adds a camera shake to the landing that Napalm handles.
 */
#include "battle/weapons/kinds/ground/Fireworks.h"

namespace GameFlow {

COMPONENT(Fireworks)

void Fireworks::CollisionActivity(const CollisionInfo& collision) {
    Napalm::CollisionActivity(collision);
    ShakeCamera();
}

}
