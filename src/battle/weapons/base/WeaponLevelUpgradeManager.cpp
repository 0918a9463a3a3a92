/*
 * Copies the values of a level from the settings into the components that act on them: pieces into
 * an Emission, the dropped projectile into a Mark, rounds into a patch. The manager keeps no state
 * of its own.
 */
#include "battle/weapons/base/WeaponLevelUpgradeManager.h"

#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/EffectOnTerrainUpgradeSettings.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "battle/weapons/kinds/strikes/Mark.h"
#include "foundation/kinds/WeaponType.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponLevelUpgradeManager)

bool WeaponLevelUpgradeManager::IsAirStrikeWeapon(WeaponType type) {
    using enum WeaponType;
    constexpr std::array AirStrikes = {MineStrike,   AirStrike,   SmokeScreen,  Vulcano,
                                       RepairZone,   Blizzard,    CactusStrike, Lightning,
                                       NapalmStrike, AugerStrike, AcidStrike};
    return std::ranges::find(AirStrikes, type) != AirStrikes.end();
}

// WeaponLevelGain gives no number for the types listed here, so a type added to the list is
// described by the flags alone.
bool WeaponLevelUpgradeManager::IsUniqueLevelUpgradeWeapon(WeaponType type) {
    using enum WeaponType;
    constexpr std::array Unique = {FlamePillar,   Kamikaze,      Railgun,     Armagedon, Nuke,
                                   RocketSwarm,   Beacon,        FlameBeacon, DiscoBall, Wildfire,
                                   AssaultDrones, MinigunTurret, CircleShot,  Rain};
    return std::ranges::find(Unique, type) != Unique.end();
}

void WeaponLevelUpgradeManager::SetWeaponForLevel(WeaponGeneral& weapon, int level) const {
    const auto& settings = weapon.GetOwner().Get<WeaponLevelUpgradeSettings>();
    const std::vector<WeaponSpawnObjects>& objects = settings.GetSpawnObjects(level);
    Emission* emission = weapon.GetEmission();
    // A Mark holds one template and one count, so only the first entry is used. Without entries it
    // keeps its own values.
    if (auto* mark = weapon.As<Mark>(); mark && IsAirStrikeWeapon(weapon.weaponType) && !objects.empty())
        return SetAirStrikeWeapon(*mark, objects.front());
    if (!emission)
        return;
    // Clearing first keeps the pieces of an earlier call from piling up. It also drops the
    // default, which is therefore added back if no level up to this one names pieces.
    emission->EmittedObjects.clear();
    for (const WeaponSpawnObjects& object : objects)
        emission->AddEmittedObjectTemplate(object.spawnWeapon, object.spawnWeaponCount);
    if (objects.empty())
        emission->AddDefaultEmittedObjectTemplate();
}

void WeaponLevelUpgradeManager::SetEffectOnTerrainForLevel(EffectOnTerrain& effect, int level) const {
    const auto& settings =
        effect.GetOwner().Get<EffectOnTerrainUpgradeSettings>().effectOnTerrainLevelSettings;
    // Level 1 is entry 0. A level of 0 wraps to a huge index, so at() throws rather than reading
    // before the vector.
    effect.roundCount = settings.at(std::size_t(level - 1)).roundSettings.roundCount;
}

void WeaponLevelUpgradeManager::SetAirStrikeWeapon(Mark& weapon, const WeaponSpawnObjects& items) const {
    weapon.fallWeaponTemplate = items.spawnWeapon;
    weapon.fallItemCount = items.spawnWeaponCount;
}

}
