/*
 * Adds a crater to the inherited explosion, then marks the piece for destruction.
 */
#include "battle/weapons/kinds/splitters/PumpkinBombsEmpty.h"

namespace GameFlow {

COMPONENT(PumpkinBombsEmpty)

void PumpkinBombsEmpty::ExplosionActions() {
    WeaponGeneral::ExplosionActions();
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

}
