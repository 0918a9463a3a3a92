#include "battle/weapons/kinds/support/LuckyShot.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"

namespace GameFlow {

COMPONENT(LuckyShot)

// Chooses a random weapon, and makes this projectile split into a single projectile of that weapon, at every
// level. Chooses none outside of a match, where this weapon is only shown.
void LuckyShot::OnCreate() {
    WeaponGeneral::OnCreate();
    if (possibleWeapons.empty() || !LevelManager::Instance().GetLevel())
        return;
    _currentWeaponType =
        possibleWeapons[std::size_t(GetLevel().GetRandom().Next(int(possibleWeapons.size())))];
    const WeaponGeneral& weapon = *CharacterManager::Instance().WeaponByType(_currentWeaponType);
    _weaponName = weapon.GetWeaponName();
    for (WeaponLevelSettings& row : GetWeaponLevelUpgradeSettings()->weaponLevelSettings)
        row.weaponSpawnObjects = {{CharacterManager::GetWeaponTemplate(weapon.weaponType), 1}};
}

void LuckyShot::AfterInstantiateAction() {
    WeaponGeneral::AfterInstantiateAction();
    weaponType = _currentWeaponType;
}

}
