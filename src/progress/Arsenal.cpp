#include "progress/Arsenal.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/SavedNumbers.h"
#include "services/AnalyticsManager.h"

#include <algorithm>

namespace GameFlow {

/// What the player has of one tank or weapon. Stored as "level;cards".
struct Arsenal::Record {
    int level;
    int cards;

    static Record Read(const std::string& key, int firstLevel) {
        const std::vector<int> numbers = GetSavedNumbers(key);
        return numbers.size() < 2 ? Record{firstLevel, 0} : Record{numbers[0], numbers[1]};
    }
    static Record Of(TankType type) { return Read(KeyOf(type), 0); }
    static Record Of(WeaponType type) { return Read(KeyOf(type), 1); }

    static std::string KeyOf(TankType type) { return "tank_level_" + std::to_string(int(type)); }
    static std::string KeyOf(WeaponType type) { return "weapon_level_" + std::to_string(int(type)); }
};

namespace {

constexpr const char* NewWeaponsKey = "new_open_not_played_weapons";

template<typename Item>
bool Contains(const std::vector<Item>& items, Item item) {
    return std::ranges::find(items, item) != items.end();
}

bool CanUpgrade(const UpgradeTable& table, int level, int cards, bool withoutCoins) {
    const int coins = ProgressManager::Instance().Coins;
    return ContentManager::GetNewLevelForItem(table, cards, coins, withoutCoins).Level > level;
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

int Arsenal::GetTankLevel(TankType type) const {
    return Record::Of(type).level;
}

int Arsenal::GetTankCardsCount(TankType type) const {
    return Record::Of(type).cards;
}

int Arsenal::GetWeaponLevel(WeaponType type) const {
    return Record::Of(type).level;
}

int Arsenal::GetWeaponCardsCount(WeaponType type) const {
    return Record::Of(type).cards;
}

void Arsenal::SetTankInfo(TankType type, int level, int cardsCount) {
    SetSavedNumbers(Record::KeyOf(type), {level, cardsCount});
}

void Arsenal::SetWeaponInfo(WeaponType type, int level, int cardsCount) {
    SetSavedNumbers(Record::KeyOf(type), {level, cardsCount});
}

void Arsenal::SetTankCardsCount(TankType type, int cardsCount, const std::string& activityType,
                                const std::string& category, const std::string& source) {
    const Record record = Record::Of(type);
    SetTankInfo(type, record.level, cardsCount);
    ProgressManager::OnTankCardsCountChanged(type);
    AnalyticsManager::Instance().SendItemFlowEvent(
        activityType + "/tank_card/" + ContentManager::GetNameTankForAnalytics(type),
        cardsCount - record.cards, activityType, category, source);
}

void Arsenal::SetWeaponCardsCount(WeaponType type, int cardsCount, const std::string& activityType,
                                  const std::string& category, const std::string& source) {
    const Record record = Record::Of(type);
    SetWeaponInfo(type, record.level, cardsCount);
    ProgressManager::OnWeaponCardsChanged();
    AnalyticsManager::Instance().SendItemFlowEvent(
        activityType + "/weapon_card/" + GUIWeapon::GetNameForAnalytics(type), cardsCount - record.cards,
        activityType.substr(0, activityType.find('/')), category, source);
}

void Arsenal::AddNewTank(TankType type) {
    if (Contains(GetOpenedTanks(), type))
        return;
    std::vector<WeaponType> newWeapons = GetNewOpenNotPlayedWeapons();
    for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(type))
        if (!Contains(GetOpenedWeapons(), weapon))
            newWeapons.push_back(weapon);
    SetSavedKinds(NewWeaponsKey, newWeapons);
    TotalUnlockedTanksCount += 1;
    ProgressManager::OnTankAdded(type);
}

std::vector<WeaponType> Arsenal::GetNewOpenNotPlayedWeapons() const {
    return GetSavedKinds<WeaponType>(NewWeaponsKey);
}

void Arsenal::RemoveNewPlayedWeapon(const std::vector<WeaponType>& playedWeapons) {
    std::vector<WeaponType> newWeapons = GetNewOpenNotPlayedWeapons();
    if (std::erase_if(newWeapons, [&](WeaponType type) { return Contains(playedWeapons, type); }))
        SetSavedKinds(NewWeaponsKey, newWeapons);
}

bool Arsenal::UpgradeTank(TankType type) {
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    if (!tank || !tank->IsOpenTank() ||
        !Upgrade(Record::KeyOf(type), Record::Of(type), tank->enoughCardsForLevel, "tank",
                 tank->GetNameTankForAnalytics()))
        return false;
    ProgressManager::OnTankUpgraded(GetTankLevel(type));
    return true;
}

bool Arsenal::UpgradeWeapon(WeaponType type) {
    const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(type);
    if (!weapon || !Contains(GetOpenedWeapons(), type) ||
        !Upgrade(Record::KeyOf(type), Record::Of(type), weapon->GetEnoughCardsForLevel(), "weapon",
                 GUIWeapon::GetNameForAnalytics(type)))
        return false;
    ProgressManager::OnWeaponUpgraded(GetWeaponLevel(type));
    return true;
}

// Whoever has the cards and coins for several levels gets them one by one.
bool Arsenal::Upgrade(const std::string& key, Record record, const UpgradeTable& table,
                      const std::string& kind, const std::string& name) {
    if (!CanUpgrade(table, record.level, record.cards, false))
        return false;
    const WeaponUpgradeInfo next = FindUpgrade(table, record.level + 1);
    ProgressManager::Instance().AddCoins(-next.EnoughMoney, "upgrade_" + kind, "upgrade", name, 1);
    SetSavedNumbers(key, {next.Level, record.cards - next.EnoughCardCount});
    AnalyticsManager::Instance().SendEvent(
        "upgrade",
        {{"category", kind},
         {"item_id", name},
         {"currency", "cards/soft"},
         {"value", std::to_string(-next.EnoughCardCount) + "/" + std::to_string(-next.EnoughMoney)},
         {"item_lvl", next.Level}},
        FirebaseAndAppmetrica);
    return true;
}

bool Arsenal::IsTankUpgradeAvailable(TankType type, bool withoutCoins) const {
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    return tank && tank->IsOpenTank() &&
           CanUpgrade(tank->enoughCardsForLevel, GetTankLevel(type), GetTankCardsCount(type), withoutCoins);
}

bool Arsenal::IsWeaponUpgradeAvailable(WeaponType type, bool withoutCoins) const {
    return Contains(GetOpenedWeapons(), type) && HasCardsFor(type, withoutCoins);
}

bool Arsenal::HasCardsFor(WeaponType type, bool withoutCoins) const {
    const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(type);
    return weapon && CanUpgrade(weapon->GetEnoughCardsForLevel(), GetWeaponLevel(type),
                                GetWeaponCardsCount(type), withoutCoins);
}

bool Arsenal::IsWeaponUpgradeAvailableAtTank(TankType type, bool withoutCoins) const {
    if (!ContentManager::Instance().IsAvailableTankForPlay(type))
        return false;
    return IsTankUpgradeAvailable(type, withoutCoins) ||
           std::ranges::any_of(ContentManager::Instance().WeaponTypesForTankType(type),
                               [&](WeaponType weapon) { return HasCardsFor(weapon, withoutCoins); });
}

Arsenal::UpgradableWeapon Arsenal::GetTutorialUpgradeWeapon() const {
    for (const TankType tank : GetOpenedTanks())
        for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(tank))
            if (HasCardsFor(weapon, true))
                return {tank, weapon};
    return {};
}

}
