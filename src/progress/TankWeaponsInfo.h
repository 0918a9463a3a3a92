#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// A weapon that a tank brings into a match. From minTankLevel on, the shop offers cards for the weapon.
struct WeaponInfo {
    FIELDS(WeaponInfo, void, weaponType, minTankLevel)

    WeaponType weaponType{};
    int minTankLevel = 0;
};

/// All weapons that a tank brings into a match. The first weapon is loaded when the match begins.
struct TankWeaponsInfo {
    FIELDS(TankWeaponsInfo, void, TankType, weaponInfos)

    GameFlow::TankType TankType{};
    std::vector<WeaponInfo> weaponInfos;
};

}
