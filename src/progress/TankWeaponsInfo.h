#pragma once

#include "engine/core/Type.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"

#include <vector>

namespace GameFlow {

/// A weapon in the set of a tank, and the tank level from which on the player can upgrade it.
struct WeaponInfo {
    FIELDS(WeaponInfo, void, weaponType, minTankLevel)

    WeaponType weaponType = WeaponType::None;
    int minTankLevel = 0;
};

/// What a tank brings into a match, the first weapon loaded.
struct TankWeaponsInfo {
    FIELDS(TankWeaponsInfo, void, TankType, weaponInfos)

    GameFlow::TankType TankType = GameFlow::TankType::None;
    std::vector<WeaponInfo> weaponInfos;
};

}
