/*
 * Runs the whole BlizzardEmpty landing, freezing included, and digs the crater afterwards.
 */
#include "battle/weapons/kinds/ground/IceSplitterEmpty.h"

namespace GameFlow {

COMPONENT(IceSplitterEmpty)

void IceSplitterEmpty::CollisionActivity(const CollisionInfo& collision) {
    BlizzardEmpty::CollisionActivity(collision);
    IncreaseDecreaseTerrain();
}

}
