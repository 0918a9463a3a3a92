#include "battle/weapons/kinds/underground/AreaStrikeEmpty.h"

#include "battle/weapons/base/WeaponFlyType.h"

namespace GameFlow {

COMPONENT(AreaStrikeEmpty)

// It does not fall, but it may travel.
void AreaStrikeEmpty::StartMovingAction() {
    SetWeaponFlyType(WeaponFlyType::Direct);
    WeaponGeneral::StartMovingAction();
    Vanish();
}

void AreaStrikeEmpty::DestroyTerrainActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    SetNeedDestroy();
}

}
