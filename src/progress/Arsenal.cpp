#include "progress/Arsenal.h"

#include "foundation/extensions/VectorExtensions.h"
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

template<typename Item>
bool Contains(const std::vector<Item>& items, Item item) {
    return std::ranges::find(items, item) != items.end();
}

bool CanUpgrade(const UpgradeTable& table, int level, int cards, bool withoutCoins) {
    const int coins = ProgressManager::Instance().Coins;
    return ContentManager::GetNewLevelForItem(table, cards, coins, withoutCoins).Level > level;
}

template<typename Kind>
void AppendSaved(const char* key, Kind type) {
    std::vector<Kind> types = GetSavedKinds<Kind>(key);
    types.push_back(type);
    SetSavedKinds(key, types);
}

}

std::vector<TankType> Arsenal::GetOpenedTanks() const {
    std::vector<TankType> types;
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks)
        if (tank->IsOpenTank())
            types.push_back(tank->type);
    return types;
}

std::vector<WeaponType> Arsenal::GetOpenedWeapons() const {
    std::vector<WeaponType> types;
    for (const TankType tank : GetOpenedTanks())
        for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tank))
            if (!Contains(types, weapon))
                types.push_back(weapon);
    return types;
}

std::map<WeaponType, WeaponBarInfo> Arsenal::GetAllWeaponsLevels() const {
    return GetWeaponLevels(ValuesOf<WeaponType>());
}

void Arsenal::SetTankCardsCount(TankType tankType, int newCardsCount, const std::string& activityType,
                                const std::string& category, const std::string& source) {
    const int before = GetTankCardsCount(tankType);
    SetTankInfo(tankType, GetTankLevel(tankType), newCardsCount);
    ProgressManager::OnTankCardsCountChanged(tankType);
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
    AnalyticsManager::Instance().SendItemFlowEvent(
        activityType + "/tank_card/" + ContentManager::GetNameTankForAnalytics(tankType),
        newCardsCount - before, activityType, category, source);
}

void Arsenal::SetWeaponCardsCount(WeaponType weaponType, int newCardsCount, const std::string& activityType,
                                  const std::string& category, const std::string& source) {
    const int before = GetWeaponCardsCount(weaponType);
    SetWeaponInfo(weaponType, GetWeaponLevel(weaponType), newCardsCount);
    ProgressManager::OnWeaponCardsChanged();
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
    AnalyticsManager::Instance().SendItemFlowEvent(
        activityType + "/weapon_card/" + GUIWeapon::GetNameForAnalytics(weaponType), newCardsCount - before,
        activityType.substr(0, activityType.find('/')), category, source);
}

void Arsenal::AddNewTank(TankType tankType) {
    if (Contains(GetOpenedTanks(), tankType))
        return;
    AppendSaved("open_tanks_64", tankType);
    const std::vector<WeaponType> opened = GetOpenedWeapons();
    for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tankType))
        if (!Contains(opened, weapon))
            AddNewWeapon(weapon);
    TotalUnlockedTanksCount += 1;
    SetTankInfo(tankType, 0, 0);
    ProgressManager::Instance().SendEventUnlockTournamentMode();
    ProgressManager::OnTankAdded(tankType);
}

void Arsenal::AddNewWeapon(WeaponType weaponType) {
    AppendSaved("open_weapon_64", weaponType);
    SetWeaponInfo(weaponType, 1, 0);
}

void Arsenal::AddWeaponByType(WeaponType weaponType, bool isNewNotPlayedWeapon) {
    if (Contains(GetOpenedWeapons(), weaponType))
        AppendWeaponLevel(weaponType, 1);
    else
        AddNewWeapon(weaponType);
    if (isNewNotPlayedWeapon)
        AddNewNotPlayedWeapon(weaponType);
}

// Whoever has the cards and coins for several levels gets them one by one.
bool Arsenal::UpgradeTank(TankType tankType) {
    const GUITank* tank = ContentManager::Instance().GetTankByType(tankType);
    if (!tank || !IsTankUpgradeAvailable(*tank, false))
        return false;
    const Item item = {"tank", tank->GetNameTankForAnalytics(), tankType};
    const int level = GetTankLevel(tankType) + 1;
    const WeaponUpgradeInfo price = tank->GetUpgradeInfoByLevel(level);
    PayUpgrade(item, price);
    SetTankInfo(tankType, level, GetTankCardsCount(tankType) - price.EnoughCardCount);
    ProgressManager::OnTankUpgraded(level);
    ReportUpgrade(item, price, level);
    return true;
}

bool Arsenal::UpgradeWeapon(WeaponType weaponType) {
    if (!IsWeaponUpgradeAvailable(weaponType, false))
        return false;
    const GUIWeapon& weapon = *ContentManager::Instance().GetWeaponByType(weaponType);
    const Item item = {"weapon", weapon.GetWeaponNameForAnalytics(),
                       ContentManager::Instance().GetTankTypeByWeaponType(weaponType)};
    const int level = GetWeaponLevel(weaponType) + 1;
    const WeaponUpgradeInfo price = weapon.GetWeaponUpgradeInfoByLevel(level);
    PayUpgrade(item, price);
    SetWeaponInfo(weaponType, level, GetWeaponCardsCount(weaponType) - price.EnoughCardCount);
    ProgressManager::OnWeaponUpgraded(level);
    ReportUpgrade(item, price, level);
    return true;
}

void Arsenal::PayUpgrade(const Item& item, const WeaponUpgradeInfo& price) const {
    ProgressManager::Instance().AddCoins(-price.EnoughMoney, "upgrade_" + item.kind, "upgrade", item.name, 1);
}

void Arsenal::ReportUpgrade(const Item& item, const WeaponUpgradeInfo& price, int newLevel) const {
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
    const std::string tankName = ContentManager::GetNameTankForAnalytics(item.tank);
    std::vector<std::pair<std::string, int>> levels = {{tankName, GetTankLevel(item.tank)}};
    for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(item.tank))
        levels.emplace_back(GUIWeapon::GetNameForAnalytics(weapon), GetWeaponLevel(weapon));
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::UPGRADE_CONTENT,
        {{Parameters::PLAYER_TANK, tankName},
         {Parameters::Category, item.kind},
         {Parameters::ItemID, item.name},
         {Parameters::CURRENCY_KEY, "cards/soft"},
         {Parameters::Value,
          std::to_string(-price.EnoughCardCount) + "/" + std::to_string(-price.EnoughMoney)},
         {"item_lvl", newLevel},
         {"all_weapons ", VectorExtensions::ToPrettyString(levels)}},  // Reports know it with the blank.
        FirebaseAndAppmetrica);
}

bool Arsenal::IsTankUpgradeAvailable(TankType tankType, bool withoutCoins) const {
    const GUITank* tank = ContentManager::Instance().GetTankByType(tankType);
    return tank && IsTankUpgradeAvailable(*tank, withoutCoins);
}

bool Arsenal::IsTankUpgradeAvailable(const GUITank& guiTank, bool withoutCoins) const {
    return guiTank.IsOpenTank() && CanUpgrade(guiTank.enoughCardsForLevel, GetTankLevel(guiTank.type),
                                              GetTankCardsCount(guiTank.type), withoutCoins);
}

bool Arsenal::IsWeaponUpgradeAvailable(WeaponType weaponType, bool withoutCoins) const {
    return Contains(GetOpenedWeapons(), weaponType) && HasCardsFor(weaponType, withoutCoins);
}

bool Arsenal::HasCardsFor(WeaponType type, bool withoutCoins) const {
    const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(type);
    return weapon && CanUpgrade(weapon->enoughCardsForLevel, GetWeaponLevel(type), GetWeaponCardsCount(type),
                                withoutCoins);
}

bool Arsenal::IsWeaponUpgradeAvailableAtTank(TankType type, bool withoutCoins) const {
    if (!ContentManager::Instance().IsAvailableTankForPlay(type))
        return false;
    return IsTankUpgradeAvailable(type, withoutCoins) ||
           std::ranges::any_of(ContentManager::Instance().WeaponTypesForTankType(type),
                               [&](WeaponType weapon) { return HasCardsFor(weapon, withoutCoins); });
}

bool Arsenal::IsAvailableTutorialUpgradeWeapon() {
    for (const TankType tank : GetOpenedTanks())
        for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tank))
            if (HasCardsFor(weapon, true)) {
                AvailableTutorialWeaponType = weapon;
                AvailableTutorialTankType = tank;
                return true;
            }
    return false;
}

bool Arsenal::IsAvailableTutorialBuyTank() const {
    return GetOpenedTanks().size() < 2 &&
           ContentManager::Instance().IsEnoughCoinsForTank(ProgressManager::Instance().Coins);
}

}
