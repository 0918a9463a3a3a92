#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// A weapon in the set of a tank, and the level of the tank from which on the shop offers cards for it.
struct WeaponInfo {
    FIELDS(WeaponInfo, void, weaponType, minTankLevel)

    WeaponType weaponType{};
    int minTankLevel = 0;
};

/// What a tank brings into a match, the first weapon loaded.
struct TankWeaponsInfo {
    FIELDS(TankWeaponsInfo, void, TankType, weaponInfos)

    GameFlow::TankType TankType{};
    std::vector<WeaponInfo> weaponInfos;
};

}
