#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class WeaponGeneral;

/// Equal pieces into which a weapon splits. In templates ".Seed" means one piece, and "[.Seed, 5]" five.
struct WeaponSpawnObjects {
    FIELDS(WeaponSpawnObjects, void, spawnWeapon, spawnWeaponCount)

    Template<WeaponGeneral> spawnWeapon;
    int spawnWeaponCount = 1;
};

}
