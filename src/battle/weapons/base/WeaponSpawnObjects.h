#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class WeaponGeneral;

/// Some pieces of one kind. In templates ".Seed" means one of them, and "[.Seed, 5]" five.
struct WeaponSpawnObjects {
    FIELDS(WeaponSpawnObjects, void, spawnWeapon, spawnWeaponCount)

    Template<WeaponGeneral> spawnWeapon;
    int spawnWeaponCount = 1;
};

}
