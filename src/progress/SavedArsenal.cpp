/*
 * Stores what the player has reached with each tank and weapon in CustomPlayerPrefs, under keys
 * that join a fixed prefix and the number of the enumeration value. Level and cards share one
 * text, so they are read through Record and written together, while wins, destroys, achievement
 * levels and notifications have a key each. The methods keep no copy of their own: a getter reads
 * the storage again, and a change such as IncTankWins is a read followed by a write.
 */
#include "progress/SavedArsenal.h"

#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/TankType.h"
#include "progress/ProgressManager.h"
#include "progress/SavedNumbers.h"

#include <algorithm>

namespace GameFlow {

namespace {

constexpr const char* NewWeaponsKey = "new_open_not_played_weapons";

// The number of the enumeration value becomes part of the key, so a type with the value 3 gives
// "tank_level_3". Renumbering an enumeration would attach saved progress to another tank or
// weapon.
template<typename Kind>
std::string KeyOf(const char* name, Kind type) {
    return name + std::to_string(int(type));
}

// The separator stands before both numbers, none between them.
std::string KeyOf(TankAchievementType achievement, TankType tank) {
    return KeyOf("tank_achieve_level__", achievement) + std::to_string(int(tank));
}

/// Stored as "level;cards". What is damaged reads as new.
struct Record {
    int level;
    int cards;

    static Record Of(TankType type) { return Read(KeyOf("tank_level_", type), 0); }
    static Record Of(WeaponType type) { return Read(KeyOf("weapon_level_", type), 1); }

    // A key that was never stored gives an empty list, and so firstLevel with 0 cards. "3;7" gives
    // level 3 with 7 cards. Only the count of numbers is checked, and those after the second are
    // ignored.
    static Record Read(const std::string& key, int firstLevel) {
        const std::vector<int> numbers = GetSavedNumbers(key);
        return numbers.size() < 2 ? Record{firstLevel, 0} : Record{numbers[0], numbers[1]};
    }
};

}

int SavedArsenal::GetTankLevel(TankType tankType) const {
    return Record::Of(tankType).level;
}

int SavedArsenal::GetTankCardsCount(TankType tankType) const {
    return Record::Of(tankType).cards;
}

int SavedArsenal::GetWeaponLevel(WeaponType weaponType) const {
    return Record::Of(weaponType).level;
}

int SavedArsenal::GetWeaponCardsCount(WeaponType weaponType) const {
    return Record::Of(weaponType).cards;
}

std::map<TankType, TankUpgradeInfo> SavedArsenal::GetTankLevels(
    const std::vector<TankType>& tankTypes) const {
    std::map<TankType, TankUpgradeInfo> levels;
    for (const TankType type : tankTypes)
        levels[type] = {type, GetTankLevel(type), GetTankCardsCount(type)};
    // This tank is in the result even if the caller doesn't list it, so the map is never empty. If
    // it is listed, the same entry is written again.
    constexpr TankType Always = TankType::Rocket;
    levels[Always] = {Always, GetTankLevel(Always), GetTankCardsCount(Always)};
    return levels;
}

std::map<WeaponType, WeaponBarInfo> SavedArsenal::GetWeaponLevels(
    const std::vector<WeaponType>& weaponTypes) const {
    std::map<WeaponType, WeaponBarInfo> levels;
    for (const WeaponType type : weaponTypes) {
        WeaponBarInfo& weapon = levels[type];
        weapon.type = type;
        weapon.level = GetWeaponLevel(type);
        weapon.cards = GetWeaponCardsCount(type);
    }
    return levels;
}

// Replaces the whole record, so a caller that changes only the level must pass the present number
// of cards too.
void SavedArsenal::SetTankInfo(TankType tankType, int newLevel, int cardsCount) {
    SetSavedNumbers(KeyOf("tank_level_", tankType), {newLevel, cardsCount});
}

void SavedArsenal::SetWeaponInfo(WeaponType weaponType, int newLevel, int cardsCount) {
    SetSavedNumbers(KeyOf("weapon_level_", weaponType), {newLevel, cardsCount});
}

void SavedArsenal::SetWeaponLevel(WeaponType weaponType, int newLevel) {
    // The cards are read back first because level and cards are stored as one text.
    SetWeaponInfo(weaponType, newLevel, GetWeaponCardsCount(weaponType));
}

void SavedArsenal::AppendWeaponLevel(WeaponType weaponType, int appendLevelValue) {
    // A weapon without a record counts as level 1, so appending 2 to it stores level 3. No upper
    // limit is applied here.
    SetWeaponLevel(weaponType, GetWeaponLevel(weaponType) + appendLevelValue);
}

int SavedArsenal::GetTankWins(TankType tankType) const {
    return CustomPlayerPrefs::GetInt(KeyOf("tank_wins_", tankType));
}

void SavedArsenal::SetTankWins(TankType tankType, int value) {
    CustomPlayerPrefs::SetInt(KeyOf("tank_wins_", tankType), value);
}

void SavedArsenal::IncTankWins(TankType tankType) {
    SetTankWins(tankType, GetTankWins(tankType) + 1);
    // Comes after the new count is stored, so that code run by this call reads the increased
    // value. SetTankWins alone doesn't make this call.
    ProgressManager::OnAchievementProgress();
}

int SavedArsenal::GetTankDestroys(TankType tankType) const {
    return CustomPlayerPrefs::GetInt(KeyOf("tank_destroys_", tankType));
}

void SavedArsenal::SetTankDestroys(TankType tankType, int value) {
    CustomPlayerPrefs::SetInt(KeyOf("tank_destroys_", tankType), value);
}

void SavedArsenal::IncTankDestroys(TankType tankType) {
    SetTankDestroys(tankType, GetTankDestroys(tankType) + 1);
    ProgressManager::OnAchievementProgress();
}

int SavedArsenal::GetTankAchievementLevel(TankAchievementType achievementType, TankType tankType) const {
    return CustomPlayerPrefs::GetInt(KeyOf(achievementType, tankType));
}

void SavedArsenal::SetTankAchievementLevel(TankAchievementType achievementType, TankType tankType,
                                           int level) {
    CustomPlayerPrefs::SetInt(KeyOf(achievementType, tankType), level);
}

bool SavedArsenal::GetTankUpgradeNotification(TankType tankType) const {
    return CustomPlayerPrefs::GetBool(KeyOf("upgrade_tank_notification_", tankType));
}

// The value comes before the tank here, unlike in the other setters.
void SavedArsenal::SetTankUpgradeNotification(bool inValue, TankType tankType) {
    CustomPlayerPrefs::SetBool(KeyOf("upgrade_tank_notification_", tankType), inValue);
}

std::vector<WeaponType> SavedArsenal::GetNewOpenNotPlayedWeapons() const {
    return GetSavedKinds<WeaponType>(NewWeaponsKey);
}

void SavedArsenal::AddNewNotPlayedWeapon(WeaponType weaponType) {
    std::vector<WeaponType> weapons = GetNewOpenNotPlayedWeapons();
    if (ArrayExtension::AddExclusive(weapons, weaponType))
        SetSavedKinds(NewWeaponsKey, weapons);
}

void SavedArsenal::RemoveNewPlayedWeapon(const std::vector<WeaponType>& weapons) {
    std::vector<WeaponType> newWeapons = GetNewOpenNotPlayedWeapons();
    const auto isPlayed = [&](WeaponType type) { return std::ranges::find(weapons, type) != weapons.end(); };
    // erase_if returns how many were removed, so nothing is written when no weapon matched. With
    // 2, 5 and 7 stored, passing 5 and 9 leaves 2 and 7.
    if (std::erase_if(newWeapons, isPlayed))
        SetSavedKinds(NewWeaponsKey, newWeapons);
}

}
