/*
 * Adds FreezeTanks to the end of the landing that Napalm handles.
 */
#include "battle/weapons/kinds/ground/BlizzardEmpty.h"

namespace GameFlow {

COMPONENT(BlizzardEmpty)

void BlizzardEmpty::CollisionActivity(const CollisionInfo& collision) {
    Napalm::CollisionActivity(collision);
    FreezeTanks();
}

}
