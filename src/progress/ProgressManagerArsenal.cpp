// The part of ProgressManager for tanks and weapons: which ones the player has, and their levels and cards.
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/extensions/VectorExtensions.h"
#include "foundation/kinds/TankType.h"
#include "progress/ContentManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/SavedNumbers.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

namespace {

// GetNewOpenNotPlayedWeapons, AddNewNotPlayedWeapon and RemoveNewPlayedWeapon share this saved
// list, so all three must use the same key.
constexpr const char* NewWeaponsKey = "new_open_not_played_weapons";

// Builds the storage key of one tank or weapon from a prefix and the number of its enum value:
// "tank_wins_" and value 3 give "tank_wins_3". Renumbering an enum would therefore attach stored
// progress to other items.
template<typename Kind>
std::string KeyOf(const char* name, Kind type) {
    return name + std::to_string(int(type));
}

// The numbers of the achievement and the tank follow each other without a separator.
std::string KeyOf(TankAchievementType achievement, TankType tank) {
    // The inner call passes a text first, so it picks the template above and not this overload.
    // Achievement 1 and tank 2 give "tank_achieve_level__12".
    return KeyOf("tank_achieve_level__", achievement) + std::to_string(int(tank));
}

/// Stored as "level;cards". A damaged text is read as the first level without cards.
struct Record {
    int level;
    int cards;

    // The enum type of the argument picks the overload, and with it both the key prefix and the
    // first level: 0 for tanks, 1 for weapons.
    static Record Of(TankType type) { return Read(KeyOf("tank_level_", type), 0); }
    static Record Of(WeaponType type) { return Read(KeyOf("weapon_level_", type), 1); }

    static Record Read(const std::string& key, int firstLevel) {
        const std::vector<int> numbers = GetSavedNumbers(key);
        // Fewer than two numbers means that there is no usable record, so an item that was never
        // stored also gets its first level here. Numbers after the second are ignored.
        return numbers.size() < 2 ? Record{firstLevel, 0} : Record{numbers[0], numbers[1]};
    }
};

template<typename Item>
bool Contains(const std::vector<Item>& items, Item item) {
    return std::ranges::find(items, item) != items.end();
}

// True if the level that the table gives for these cards and coins is above the current one. For
// an item at level 3, a result of 3 means no and 4 means yes. The coins are read from the
// singleton because this is a free function.
bool CanUpgrade(const UpgradeTable& table, int level, int cards, bool withoutCoins) {
    const int coins = ProgressManager::Instance().Coins;
    return ContentManager::GetNewLevelForItem(table, cards, coins, withoutCoins).Level > level;
}

// Reads the whole list, adds one value at the end and writes the list back. It doesn't look for
// duplicates, so callers check first whether the item is new.
template<typename Kind>
void AppendSaved(const char* key, Kind type) {
    std::vector<Kind> types = GetSavedKinds<Kind>(key);
    types.push_back(type);
    SetSavedKinds(key, types);
}

}

int ProgressManager::GetTankLevel(TankType tankType) const {
    return Record::Of(tankType).level;
}

int ProgressManager::GetTankCardsCount(TankType tankType) const {
    return Record::Of(tankType).cards;
}

int ProgressManager::GetWeaponLevel(WeaponType weaponType) const {
    return Record::Of(weaponType).level;
}

int ProgressManager::GetWeaponCardsCount(WeaponType weaponType) const {
    return Record::Of(weaponType).cards;
}

std::map<TankType, TankUpgradeInfo> ProgressManager::GetTankLevels(
    const std::vector<TankType>& tankTypes) const {
    std::map<TankType, TankUpgradeInfo> levels;
    for (const TankType type : tankTypes)
        levels[type] = {type, GetTankLevel(type), GetTankCardsCount(type)};
    // This tank is in the result even if the caller didn't ask for it, so an empty list still
    // gives one entry. If it was in the list, the map key is the same and its entry is just
    // written again.
    constexpr TankType Always = TankType::Rocket;
    levels[Always] = {Always, GetTankLevel(Always), GetTankCardsCount(Always)};
    return levels;
}

std::map<WeaponType, WeaponBarInfo> ProgressManager::GetWeaponLevels(
    const std::vector<WeaponType>& weaponTypes) const {
    std::map<WeaponType, WeaponBarInfo> levels;
    for (const WeaponType type : weaponTypes) {
        // The index operator creates the entry, and only these three fields are filled in. A type
        // that appears twice in the list still has one entry.
        WeaponBarInfo& weapon = levels[type];
        weapon.type = type;
        weapon.level = GetWeaponLevel(type);
        weapon.cards = GetWeaponCardsCount(type);
    }
    return levels;
}

void ProgressManager::SetTankInfo(TankType tankType, int newLevel, int cardsCount) {
    SetSavedNumbers(KeyOf("tank_level_", tankType), {newLevel, cardsCount});
}

void ProgressManager::SetWeaponInfo(WeaponType weaponType, int newLevel, int cardsCount) {
    SetSavedNumbers(KeyOf("weapon_level_", weaponType), {newLevel, cardsCount});
}

void ProgressManager::SetWeaponLevel(WeaponType weaponType, int newLevel) {
    // Level and cards share one record, so the cards have to be read and written back, or changing
    // the level would lose them.
    SetWeaponInfo(weaponType, newLevel, GetWeaponCardsCount(weaponType));
}

void ProgressManager::AppendWeaponLevel(WeaponType weaponType, int appendLevelValue) {
    // Nothing limits the result: the level isn't compared with the upgrade table, and a negative
    // number lowers it.
    SetWeaponLevel(weaponType, GetWeaponLevel(weaponType) + appendLevelValue);
}

int ProgressManager::GetTankWins(TankType tankType) const {
    return CustomPlayerPrefs::GetInt(KeyOf("tank_wins_", tankType));
}

void ProgressManager::SetTankWins(TankType tankType, int value) {
    CustomPlayerPrefs::SetInt(KeyOf("tank_wins_", tankType), value);
}

void ProgressManager::IncTankWins(TankType tankType) {
    // The new number is stored before the event, so listeners that read it back get the current
    // value. SetTankWins alone raises no event.
    SetTankWins(tankType, GetTankWins(tankType) + 1);
    OnAchievementProgress();
}

int ProgressManager::GetTankDestroys(TankType tankType) const {
    return CustomPlayerPrefs::GetInt(KeyOf("tank_destroys_", tankType));
}

void ProgressManager::SetTankDestroys(TankType tankType, int value) {
    CustomPlayerPrefs::SetInt(KeyOf("tank_destroys_", tankType), value);
}

void ProgressManager::IncTankDestroys(TankType tankType) {
    SetTankDestroys(tankType, GetTankDestroys(tankType) + 1);
    OnAchievementProgress();
}

int ProgressManager::GetTankAchievementLevel(TankAchievementType achievementType, TankType tankType) const {
    return CustomPlayerPrefs::GetInt(KeyOf(achievementType, tankType));
}

void ProgressManager::SetTankAchievementLevel(TankAchievementType achievementType, TankType tankType,
                                              int level) {
    CustomPlayerPrefs::SetInt(KeyOf(achievementType, tankType), level);
}

bool ProgressManager::GetTankUpgradeNotification(TankType tankType) const {
    return CustomPlayerPrefs::GetBool(KeyOf("upgrade_tank_notification_", tankType));
}

void ProgressManager::SetTankUpgradeNotification(bool inValue, TankType tankType) {
    CustomPlayerPrefs::SetBool(KeyOf("upgrade_tank_notification_", tankType), inValue);
}

std::vector<WeaponType> ProgressManager::GetNewOpenNotPlayedWeapons() const {
    return GetSavedKinds<WeaponType>(NewWeaponsKey);
}

void ProgressManager::AddNewNotPlayedWeapon(WeaponType weaponType) {
    std::vector<WeaponType> weapons = GetNewOpenNotPlayedWeapons();
    // The list is written only if the weapon was really added, so adding the same weapon again
    // leaves the storage untouched.
    if (ArrayExtension::AddExclusive(weapons, weaponType))
        SetSavedKinds(NewWeaponsKey, weapons);
}

void ProgressManager::RemoveNewPlayedWeapon(const std::vector<WeaponType>& weapons) {
    std::vector<WeaponType> newWeapons = GetNewOpenNotPlayedWeapons();
    const auto isPlayed = [&](WeaponType type) { return std::ranges::find(weapons, type) != weapons.end(); };
    // std::erase_if returns how many weapons it removed. With 0, which is usual once the new
    // weapons have been fired, nothing is written.
    if (std::erase_if(newWeapons, isPlayed))
        SetSavedKinds(NewWeaponsKey, newWeapons);
}

// Asks each tank of the catalogue whether it is open, and doesn't read the list that AddNewTank
// extends.
std::vector<TankType> ProgressManager::GetOpenedTanks() const {
    std::vector<TankType> types;
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks)
        if (tank->IsOpenTank())
            types.push_back(tank->type);
    return types;
}

// Derived from the opened tanks and not from the list that AddNewWeapon extends. Weapons keep the
// order in which they are first met: tanks with weapons A, B and B, C give A, B, C.
std::vector<WeaponType> ProgressManager::GetOpenedWeapons() const {
    std::vector<WeaponType> types;
    for (const TankType tank : GetOpenedTanks())
        for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tank))
            if (!Contains(types, weapon))
                types.push_back(weapon);
    return types;
}

std::map<WeaponType, WeaponBarInfo> ProgressManager::GetAllWeaponsLevels() const {
    // Weapons without a stored record appear with level 1 and no cards.
    return GetWeaponLevels(ValuesOf<WeaponType>());
}

void ProgressManager::SetTankCardsCount(TankType tankType, int newCardsCount, const std::string& activityType,
                                        const std::string& category, const std::string& source) {
    // Must be read before SetTankInfo overwrites the record, as the report needs the difference:
    // going from 5 to 12 cards reports 7, and spending cards reports a negative number.
    const int before = GetTankCardsCount(tankType);
    SetTankInfo(tankType, GetTankLevel(tankType), newCardsCount);
    OnTankCardsCountChanged(tankType);
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
    AnalyticsManager::Instance().SendItemFlowEvent(
        activityType + "/tank_card/" + ContentManager::GetNameTankForAnalytics(tankType),
        newCardsCount - before, activityType, category, source);
}

void ProgressManager::SetWeaponCardsCount(WeaponType weaponType, int newCardsCount,
                                          const std::string& activityType, const std::string& category,
                                          const std::string& source) {
    const int before = GetWeaponCardsCount(weaponType);
    SetWeaponInfo(weaponType, GetWeaponLevel(weaponType), newCardsCount);
    OnWeaponCardsChanged();
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
    AnalyticsManager::Instance().SendItemFlowEvent(
        activityType + "/weapon_card/" + GUIWeapon::GetNameForAnalytics(weaponType), newCardsCount - before,
        activityType.substr(0, activityType.find('/')), category, source);
}

void ProgressManager::AddNewTank(TankType tankType) {
    if (Contains(GetOpenedTanks(), tankType))
        return;
    AppendSaved("open_tanks_64", tankType);
    // Taken once before the loop. Weapons that the player already has through another tank are
    // skipped, because AddNewWeapon would set them back to level 1 without cards.
    const std::vector<WeaponType> opened = GetOpenedWeapons();
    for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tankType))
        if (!Contains(opened, weapon))
            AddNewWeapon(weapon);
    TotalUnlockedTanksCount += 1;
    // Writes a fresh record, replacing any level and cards stored for this tank. The event comes
    // last, so listeners find the record and the tank count already updated.
    SetTankInfo(tankType, 0, 0);
    SendEventUnlockTournamentMode();
    OnTankAdded(tankType);
}

// Overwrites the level and cards of the weapon with 1 and 0, and adds it to the list without
// looking for duplicates. Call it only for weapons that the player doesn't have.
void ProgressManager::AddNewWeapon(WeaponType weaponType) {
    AppendSaved("open_weapon_64", weaponType);
    SetWeaponInfo(weaponType, 1, 0);
}

void ProgressManager::AddWeaponByType(WeaponType weaponType, bool isNewNotPlayedWeapon) {
    // A weapon counts as owned if one of the opened tanks has it. Then its cards are kept and only
    // the level rises, without payment or an upgrade event.
    if (Contains(GetOpenedWeapons(), weaponType))
        AppendWeaponLevel(weaponType, 1);
    else
        AddNewWeapon(weaponType);
    if (isNewNotPlayedWeapon)
        AddNewNotPlayedWeapon(weaponType);
}

// Raises the level only by one, even if there are enough cards and coins for several levels.
bool ProgressManager::UpgradeTank(TankType tankType) {
    const GUITank* tank = ContentManager::Instance().GetTankByType(tankType);
    // Passing false makes coins count as well as cards. This is the only check before paying,
    // because AddCoins would let the balance fall below 0.
    if (!tank || !IsTankUpgradeAvailable(*tank, false))
        return false;
    const Item item = {"tank", tank->GetNameTankForAnalytics(), tankType};
    // The price belongs to the level being bought, not the current one. A tank at level 2 with 15
    // cards, where level 3 costs 10 cards, is stored as level 3 with 5 cards.
    const int level = GetTankLevel(tankType) + 1;
    const WeaponUpgradeInfo price = tank->GetUpgradeInfoByLevel(level);
    PayUpgrade(item, price);
    SetTankInfo(tankType, level, GetTankCardsCount(tankType) - price.EnoughCardCount);
    OnTankUpgraded(level);
    // Comes after SetTankInfo because the report reads the tank's level from storage and should
    // contain the new one.
    ReportUpgrade(item, price, level);
    return true;
}

bool ProgressManager::UpgradeWeapon(WeaponType weaponType) {
    if (!IsWeaponUpgradeAvailable(weaponType, false))
        return false;
    // The pointer can't be null here: IsWeaponUpgradeAvailable returns true only if HasCardsFor
    // has found this weapon in the catalogue.
    const GUIWeapon& weapon = *ContentManager::Instance().GetWeaponByType(weaponType);
    const Item item = {"weapon", weapon.GetWeaponNameForAnalytics(),
                       ContentManager::Instance().GetTankTypeByWeaponType(weaponType)};
    // The same steps as for a tank: price of the next level, payment, record, event, report. The
    // record is written before the event and the report, since both may lead to reading the new
    // level.
    const int level = GetWeaponLevel(weaponType) + 1;
    const WeaponUpgradeInfo price = weapon.GetWeaponUpgradeInfoByLevel(level);
    PayUpgrade(item, price);
    SetWeaponInfo(weaponType, level, GetWeaponCardsCount(weaponType) - price.EnoughCardCount);
    OnWeaponUpgraded(level);
    ReportUpgrade(item, price, level);
    return true;
}

// Takes only the coins, hence the minus sign. The caller takes the cards when it stores the new
// level, so that both change in a single write.
void ProgressManager::PayUpgrade(const Item& item, const WeaponUpgradeInfo& price) {
    AddCoins(-price.EnoughMoney, "upgrade_" + item.kind, "upgrade", item.name, 1);
}

void ProgressManager::ReportUpgrade(const Item& item, const WeaponUpgradeInfo& price, int newLevel) const {
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
    const std::string tankName = ContentManager::GetNameTankForAnalytics(item.tank);
    // The tank comes first, followed by all its weapons with their stored levels, even when only
    // one weapon was upgraded. The new level must be stored by now.
    std::vector<std::pair<std::string, int>> levels = {{tankName, GetTankLevel(item.tank)}};
    for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(item.tank))
        levels.emplace_back(GUIWeapon::GetNameForAnalytics(weapon), GetWeaponLevel(weapon));
    // Cards and coins are reported as spent, in the order named by the currency: a price of 10
    // cards and 200 coins becomes "-10/-200".
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::UPGRADE_CONTENT,
                                           {{Parameters::PLAYER_TANK, tankName},
                                            {Parameters::Category, item.kind},
                                            {Parameters::ItemID, item.name},
                                            {Parameters::CURRENCY_KEY, "cards/soft"},
                                            {Parameters::Value, std::to_string(-price.EnoughCardCount) + "/" +
                                                                    std::to_string(-price.EnoughMoney)},
                                            {"item_lvl", newLevel},
                                            // The space in this key is intended: existing reports use it.
                                            {"all_weapons ", VectorExtensions::ToPrettyString(levels)}},
                                           FirebaseAndAppmetrica);
}

bool ProgressManager::IsTankUpgradeAvailable(TankType tankType, bool withoutCoins) const {
    const GUITank* tank = ContentManager::Instance().GetTankByType(tankType);
    // A type that isn't in the catalogue gives false instead of reaching the other overload with a
    // null pointer.
    return tank && IsTankUpgradeAvailable(*tank, withoutCoins);
}

bool ProgressManager::IsTankUpgradeAvailable(const GUITank& guiTank, bool withoutCoins) const {
    // The open check comes first, so a closed tank is never upgradable, however many cards have
    // been collected for it.
    return guiTank.IsOpenTank() && CanUpgrade(guiTank.enoughCardsForLevel, GetTankLevel(guiTank.type),
                                              GetTankCardsCount(guiTank.type), withoutCoins);
}

bool ProgressManager::IsWeaponUpgradeAvailable(WeaponType weaponType, bool withoutCoins) const {
    return Contains(GetOpenedWeapons(), weaponType) && HasCardsFor(weaponType, withoutCoins);
}

// Despite its name, this also counts coins unless withoutCoins is true. It doesn't check whether
// the player has the weapon, so callers do that themselves. A weapon missing from the catalogue
// gives false.
bool ProgressManager::HasCardsFor(WeaponType type, bool withoutCoins) const {
    const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(type);
    return weapon && CanUpgrade(weapon->enoughCardsForLevel, GetWeaponLevel(type), GetWeaponCardsCount(type),
                                withoutCoins);
}

bool ProgressManager::IsWeaponUpgradeAvailableAtTank(TankType type, bool withoutCoins) const {
    // This check covers the weapons too, because HasCardsFor below doesn't ask whether they are
    // opened.
    if (!ContentManager::Instance().IsAvailableTankForPlay(type))
        return false;
    return IsTankUpgradeAvailable(type, withoutCoins) ||
           std::ranges::any_of(ContentManager::Instance().WeaponTypesForTankType(type),
                               [&](WeaponType weapon) { return HasCardsFor(weapon, withoutCoins); });
}

bool ProgressManager::IsAvailableTutorialUpgradeWeapon() {
    for (const TankType tank : GetOpenedTanks())
        for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tank))
            if (HasCardsFor(weapon, true)) {
                // The search stops at the first match, going by tank in catalogue order and then
                // by weapon. A weapon shared by several tanks is thus stored with the first opened
                // one. If nothing is found, both fields keep their earlier values.
                AvailableTutorialWeaponType = weapon;
                AvailableTutorialTankType = tank;
                return true;
            }
    return false;
}

bool ProgressManager::IsAvailableTutorialBuyTank() const {
    // No opened tank at all also passes the first condition. Coins are compared only if it holds.
    return GetOpenedTanks().size() < 2 && ContentManager::Instance().IsEnoughCoinsForTank(Coins);
}

}
