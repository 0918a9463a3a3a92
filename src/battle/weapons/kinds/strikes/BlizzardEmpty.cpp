/*
 * Freezes tanks after Napalm has dealt with the same collision.
 */
#include "battle/weapons/kinds/strikes/BlizzardEmpty.h"

namespace GameFlow {

COMPONENT(BlizzardEmpty)

void BlizzardEmpty::CollisionActivity(const CollisionInfo& collision) {
    Napalm::CollisionActivity(collision);
    FreezeTanks();
}

}
