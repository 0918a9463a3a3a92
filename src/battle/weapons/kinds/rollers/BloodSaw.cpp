#include "battle/weapons/kinds/rollers/BloodSaw.h"

namespace GameFlow {

COMPONENT(BloodSaw)

void BloodSaw::DestroyTerrainActivity() {
    if (turns-- <= 0)
        return BuzzSaw::DestroyTerrainActivity();
    damagetTanks.clear();
    StartRoll(!IsMoveLeft, WeaponActionType::DestroyTerrain);
}

}
