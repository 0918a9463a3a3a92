#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

namespace GameFlow {

COMPONENT(AreaStrikeEmpty)

void AreaStrikeEmpty::StartMovingAction() {
    IsDisablePhysic = true;
    WeaponGeneral::StartMovingAction();
    Vanish();
}

void AreaStrikeEmpty::DestroyTerrainActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    LayOnTerrain();
    SetNeedDestroy();
}

}
