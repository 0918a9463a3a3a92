/*
 * Lays the mine when it collides, after which the carrier ends itself.
 */
#include "battle/weapons/kinds/ground/MineStrikeEmpty.h"

namespace GameFlow {

COMPONENT(MineStrikeEmpty)

void MineStrikeEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    LayOnTerrain();
    SetNeedDestroy();
}

}
