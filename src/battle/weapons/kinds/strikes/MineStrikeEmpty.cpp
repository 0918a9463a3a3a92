/*
 * On impact, runs the general collision first, then lays its mine on the terrain and asks for its
 * own removal.
 */
#include "battle/weapons/kinds/strikes/MineStrikeEmpty.h"

namespace GameFlow {

COMPONENT(MineStrikeEmpty)

void MineStrikeEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    LayOnTerrain();
    SetNeedDestroy();
}

}
