#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// A weapon that a tank brings into a match. The shop offers cards for it when the tank has reached
/// minTankLevel.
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
