/*
 * Vanishes right after the general start, and bursts when its DestroyTerrain action runs.
 */
#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

COMPONENT(AreaStrikeEmpty)

void AreaStrikeEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    Vanish();
}

}
