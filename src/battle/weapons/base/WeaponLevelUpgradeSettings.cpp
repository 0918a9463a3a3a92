/*
 * Finds pieces by stepping down to the nearest level that names some: with entries at 1 and 3,
 * level 5 uses 3.
 */
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

COMPONENT(WeaponLevelUpgradeSettings)

const std::vector<WeaponSpawnObjects>& WeaponLevelUpgradeSettings::GetSpawnObjects(int level) const {
    while (level > 1 && GetSettings(level).weaponSpawnObjects.empty())
        --level;
    return GetSettings(level).weaponSpawnObjects;
}

}
