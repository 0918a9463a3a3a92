/*
 * Builds the catalogue of tanks and weapons when the component is created, then answers lookups
 * from it. Weapon listings name the tanks that carry them, and this is turned round into one
 * ordered weapon list per tank, on which match loadouts, average levels and crate contents are
 * based. Levels, cards and tournament use are read from ProgressManager at each call, so they
 * aren't cached here. The special weapons for crates are the exception to the fixed catalogue:
 * they are drawn anew whenever a level enters its Prepare state.
 */
#include "progress/ContentManager.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/core/Log.h"
#include "foundation/assets/FindTemplate.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/LevelManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"
#include "progress/WeaponListing.h"

#include <algorithm>
#include <cmath>
#include <set>

namespace GameFlow {

COMPONENT(ContentManager)

namespace {

// Level of a special weapon from a crate, whatever levels the player has reached.
constexpr int LevelOfNonRegularWeapons = 6;

/// Names of tanks in analytics reports, where they differ from the names in TankType.
const std::map<TankType, std::string> AnalyticsNames = {
    {TankType::Koalitsia, "frost"}, {TankType::Flame, "helios"},  {TankType::Seige, "spectre"},
    {TankType::Arta, "coalition"},  {TankType::Rocket, "blazer"}, {TankType::T34, "t-34"},
    {TankType::Mark1, "mark_1"},
};

// Returns a pointer to the first item whose projected field equals the key, or null. It points
// into the container, so it must not outlive it or a change that moves its items.
template<typename Items, typename Key, typename Projection>
auto FindItem(const Items& items, const Key& key, Projection projection) {
    const auto found = std::ranges::find(items, key, projection);
    return found == items.end() ? nullptr : &*found;
}

// Falls back to the first icon for an index out of range. The list must have at least one entry,
// as at(0) throws otherwise.
const std::string& GetIcon(const std::vector<std::string>& icons, int index, const std::string& name) {
    if (index >= 0 && index < int(icons.size()))
        return icons[index];
    CustomDebug::LogWarning("Cant find " + name);
    return icons.at(0);
}

// True if the tank has a store item that isn't bought yet, can be bought for coins, and costs no
// more than the given coins. A price equal to the coins is enough.
bool IsOnSale(const GUITank& tank, int coins) {
    const TankStoreItem* item = tank.GetTankStoreItem();
    return item && item->priceCoins <= coins && !item->IsBought() && item->CanBuyForCoins();
}

}

// Defined here because the header only forward-declares GUITank, which is a complete type in this
// file.
ContentManager::ContentManager() = default;
ContentManager::~ContentManager() = default;

// Lists that already have entries are kept and not collected again. Tanks must come before
// weapons, because FindWeapons fills the per-tank entries that FindTanks creates.
void ContentManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (allTanks.empty())
        FindTanks();
    if (allWeapons.empty())
        FindWeapons();
    // Weapons without their own upgrade table get a copy of the one for their priority. A priority
    // with no table gets an empty one.
    for (GUIWeapon& weapon : allWeapons)
        if (weapon.enoughCardsForLevel.empty())
            weapon.enoughCardsForLevel = enoughCardsForLevel[weapon.priority];
}

void ContentManager::FindTanks() {
    allTanks = TemplatesOf<TankType, GUITank>("Tank.Listing");
    // Each tank gets an entry even if no weapon names it, so its weapon list is then just empty.
    for (const Template<GUITank>& tank : allTanks)
        tankWeaponsInfos.push_back({tank->type, {}});
}

// Collects the weapons that have a listing, grouping them by the tanks they name, then sorts each
// group into the tank's final order. Weapons for a tank without an entry in tankWeaponsInfos are
// dropped.
void ContentManager::FindWeapons() {
    struct Place {
        int place;
        WeaponInfo weapon;
    };
    std::map<TankType, std::vector<Place>> sets;
    for (const WeaponType type : ValuesOf<WeaponType>()) {
        const Template<WeaponListing> listing = FindTemplate<WeaponListing>(type, "Weapon.Listing");
        if (!listing)
            continue;
        // This reference holds only until the next emplace_back, which may move the vector's
        // items.
        GUIWeapon& weapon = allWeapons.emplace_back();
        weapon.type = type;
        weapon.priority = listing->priority;
        for (const WeaponBringer& bringer : listing->tanks)
            sets[bringer.tank].push_back({bringer.place, {type, bringer.fromLevel}});
    }
    for (TankWeaponsInfo& tank : tankWeaponsInfos) {
        std::vector<Place>& set = sets[tank.TankType];
        // Sorts by place, then by minimum tank level: (2, 1), (1, 5), (1, 3) become (1, 3), (1,
        // 5), (2, 1). The sort is stable, so full ties keep the order in which the weapon types
        // were visited.
        std::ranges::stable_sort(
            set, {}, [](const Place& place) { return std::pair(place.place, place.weapon.minTankLevel); });
        for (const Place& place : set)
            tank.weaponInfos.push_back(place.weapon);
    }
}

Task<> ContentManager::Initialize() {
    std::set<TankType> types;
    // A duplicate would be hidden from GetTankByType, which stops at the first match. The throw
    // comes before the flag is set, so IsInitialized stays false.
    for (const Template<GUITank>& tank : allTanks)
        if (!types.insert(tank->type).second)
            throw std::logic_error("Two templates have the tank type " + std::string(NameOf(tank->type)));
    _isInitialized = true;
    co_return;
}

void ContentManager::OnEnable() {
    Listen(Level::OnLevelStateChanged, &ContentManager::Level_OnLevelStateChanged);
}

const GUITank* ContentManager::GetTankByType(TankType type) const {
    for (const Template<GUITank>& tank : allTanks)
        if (tank->type == type)
            return tank.Get();
    return nullptr;
}

TankType ContentManager::GetChosenTank(TankType saved) const {
    if (IsAvailableTankForPlay(saved))
        return saved;
    // Remembers reported values for the rest of the run, so repeated calls log each unusable tank
    // once.
    static std::set<TankType> reported;
    // Logs the number instead of the name, since a saved value may match no known tank.
    if (reported.insert(saved).second)
        Log::Error("The player doesn't have the tank " + std::to_string(int(saved)) +
                   ". The first tank is used instead");
    return allTanks.front()->type;
}

const GUIWeapon* ContentManager::GetWeaponByType(WeaponType type) const {
    return FindItem(allWeapons, type, &GUIWeapon::type);
}

const ChestInfo* ContentManager::GetChestByType(ChestsType type) const {
    return FindItem(allChestsInfo, type, &ChestInfo::type);
}

TankType ContentManager::GetTankTypeByWeaponType(WeaponType type) const {
    for (const TankWeaponsInfo& tank : tankWeaponsInfos)
        if (FindItem(tank.weaponInfos, type, &WeaponInfo::weaponType))
            return tank.TankType;
    return TankType::None;
}

const std::vector<WeaponInfo>& ContentManager::WeaponInfosForTankType(TankType type) const {
    // Static, so that the returned reference stays valid after the call.
    static const std::vector<WeaponInfo> none;
    for (const TankWeaponsInfo& tank : tankWeaponsInfos)
        if (tank.TankType == type && !tank.weaponInfos.empty())
            return tank.weaponInfos;
    return none;
}

std::vector<WeaponType> ContentManager::WeaponTypesForTankType(TankType type) const {
    std::vector<WeaponType> types;
    if (const auto* tank = FindItem(tankWeaponsInfos, type, &TankWeaponsInfo::TankType))
        for (const WeaponInfo& info : tank->weaponInfos)
            types.push_back(info.weaponType);
    return types;
}

TankReferences ContentManager::GetTankRefsByType(TankType type) const {
    const GUITank* tank = GetTankByType(type);
    if (!tank) {
        CustomDebug::LogWarning("Cant find sprite for " + std::string(NameOf(type)) + " tank");
        tank = allTanks.front().Get();
    }
    // One sprite name fills both picture fields. After the fallback, the type in the result is
    // also that of the first tank, so it can differ from the type asked for.
    const std::string sprite = tank->GetTankSpriteName();
    return {tank->type, sprite, sprite, tank->drawing};
}

TankReferences ContentManager::GetTankReferencesByType(TankType type) const {
    // Testing first keeps the other function's first-tank fallback from being used for an unknown
    // tank.
    if (GetTankByType(type))
        return GetTankRefsByType(type);
    CustomDebug::LogWarning("Cant find tank references for " + std::string(NameOf(type)) + " tank");
    return {};
}

std::string ContentManager::GetWeaponSpriteByType(WeaponType type) const {
    // An entry in weaponSprites overrides the weapon's usual icon, and works even for a weapon
    // that isn't in allWeapons.
    if (const WeaponTypeSpritePair* pair = FindItem(weaponSprites, type, &WeaponTypeSpritePair::type))
        return pair->sprite;
    if (const GUIWeapon* weapon = GetWeaponByType(type))
        return weapon->GetWeaponIconName();
    CustomDebug::LogWarning("Cant find sprite for " + std::string(NameOf(type)) + " weapon");
    return {};
}

std::string ContentManager::GetCurrencyIconByType(EventMissionRewardType type) const {
    if (const auto icon = currencyIcons.find(type); icon != currencyIcons.end())
        return icon->second;
    CustomDebug::LogWarning("Cant find sprite for " + std::string(NameOf(type)) + " currency");
    return {};
}

const std::string& ContentManager::GetRankIconByLevel(int tankLevel) const {
    return GetIcon(rankIcons, tankLevel, "rank icon for " + std::to_string(tankLevel) + " tank level");
}

const std::string& ContentManager::GetTournamentIconByNumber(int number) const {
    return GetIcon(tournamentIcons, number, std::to_string(number) + " tournament icon");
}

std::vector<WeaponBarInfo> ContentManager::GetStartWeaponForTank(TankType type) const {
    return WeaponTypesFromWeaponBarInfos(WeaponTypesForTankType(type), true);
}

// Makes one entry per type in the given order, with the player's current level and cards. isRare
// is set alike on all of them.
std::vector<WeaponBarInfo> ContentManager::WeaponTypesFromWeaponBarInfos(const std::vector<WeaponType>& types,
                                                                         bool isRare) {
    const ProgressManager& progress = ProgressManager::Instance();
    std::vector<WeaponBarInfo> weapons;
    for (const WeaponType type : types) {
        WeaponBarInfo& weapon = weapons.emplace_back();
        weapon.type = type;
        weapon.isRare = isRare;
        weapon.level = progress.GetWeaponLevel(type);
        weapon.cards = progress.GetWeaponCardsCount(type);
    }
    return weapons;
}

void ContentManager::MainMenuScreen_OnPlayButtonClick(LevelType) const {
    // A tank already set for the session is kept; only None is replaced. The right tank is drawn
    // from all tanks, so it may be locked or the same as the left one. The weapons come last
    // because they depend on both choices, and they are rebuilt on every call.
    LevelManager& match = LevelManager::Instance();
    if (match.currentSessionTankTypeLeftPlayer == TankType::None)
        match.currentSessionTankTypeLeftPlayer = match.GetCurrentTankType();
    if (match.currentSessionTankTypeRightPlayer == TankType::None)
        match.currentSessionTankTypeRightPlayer = ArrayExtension::RandomObject(allTanks)->type;
    match.currentSessionWeaponLeftPlayer = GetStartWeaponForTank(match.currentSessionTankTypeLeftPlayer);
    match.currentSessionWeaponRightPlayer = GetStartWeaponForTank(match.currentSessionTankTypeRightPlayer);
}

int ContentManager::AverageWeaponLevelForTank(TankType type) const {
    const std::vector<WeaponType> types = WeaponTypesForTankType(type);
    float sum = 0;
    for (const WeaponType weapon : types)
        sum += ProgressManager::Instance().GetWeaponLevel(weapon);
    // The empty check avoids a division by zero. In the default rounding mode, halves go to the
    // even number: levels 2 and 3 average 2.5 and give 2, while 3 and 4 average 3.5 and give 4.
    return types.empty() ? 0 : int(std::nearbyint(sum / types.size()));
}

std::vector<WeaponBarInfo> ContentManager::GetRegularWeaponForTank(const Tank& tank) const {
    std::vector<WeaponType> types = WeaponTypesForTankType(tank.tankType);
    // Removes the weapons the tank still has. If its set is A, B, C and only A is left, the crate
    // holds B and C; if nothing is used up, the result is empty.
    std::erase_if(types, [&](WeaponType type) {
        return FindItem(tank.availableWeapons, type, &WeaponBarInfo::type) != nullptr;
    });
    return WeaponTypesFromWeaponBarInfos(types, true);
}

std::vector<WeaponBarInfo> ContentManager::GetNonRegularWeaponForTank() const {
    // Draws from this match's selection, not from the whole of typeOnlyInGame. A draw of None
    // means an empty crate.
    const WeaponType type = ArrayExtension::RandomObject(_typeOnlyInGameForThisGame);
    return type == WeaponType::None ? std::vector<WeaponBarInfo>()
                                    : std::vector{WeaponBarInfo(type, LevelOfNonRegularWeapons)};
}

// Chooses the two special weapons that crates can contain in this match. Called when the match begins.
void ContentManager::Level_OnLevelStateChanged(LevelState newState, LevelState) {
    if (newState != LevelState::Prepare)
        return;
    _typeOnlyInGameForThisGame.clear();
    // Works on a copy, so the catalogue stays complete for the next match.
    std::vector<WeaponType> types = typeOnlyInGame;
    while (!types.empty() && _typeOnlyInGameForThisGame.size() < 2) {
        _typeOnlyInGameForThisGame.push_back(ArrayExtension::RandomObject(types));
        // Removing every copy of the drawn type makes the two choices differ. With just one
        // distinct type, the loop ends after a single choice.
        std::erase(types, _typeOnlyInGameForThisGame.back());
    }
}

// Searches from the last row back, so the table must be sorted by rising level. With rows of 10
// cards and 100 coins, then 20 cards and 500 coins, a player with 25 cards and 200 coins gets the
// first row, or the second if withoutCoins is true. Each row is tested by itself; the costs of the
// rows before it aren't added.
WeaponUpgradeInfo ContentManager::GetNewLevelForItem(const UpgradeTable& table, int cards, int coins,
                                                     bool withoutCoins) {
    const auto row = std::find_if(table.rbegin(), table.rend(), [&](const WeaponUpgradeInfo& upgrade) {
        return upgrade.EnoughCardCount <= cards && (withoutCoins || upgrade.EnoughMoney <= coins);
    });
    return row == table.rend() ? WeaponUpgradeInfo() : *row;
}

bool ContentManager::IsEnoughCoinsForTank(int coins) const {
    return std::ranges::any_of(
        allTanks, [&](const Template<GUITank>& tank) { return IsOnSale(*tank, coins); });
}

TankType ContentManager::GetExpensiveTank(int coins) const {
    const GUITank* dearest = nullptr;
    // Because of >=, the later of two equally dear tanks wins.
    for (const Template<GUITank>& tank : allTanks)
        if (IsOnSale(*tank, coins) && (!dearest || tank->GetPriceInCoins() >= dearest->GetPriceInCoins()))
            dearest = tank.Get();
    return dearest ? dearest->type : TankType::None;
}

bool ContentManager::IsAvailableTankForPlay(TankType type) const {
    const GUITank* tank = GetTankByType(type);
    return tank && tank->IsOpenTank();
}

// Gathers the used tanks of those tournaments that are currently unavailable. A tank used in
// several of them appears several times.
std::vector<TankType> ContentManager::GetUsedTanks() const {
    const ProgressManager& progress = ProgressManager::Instance();
    std::vector<TankType> tanks;
    for (const TournamentInfo& tournament : LevelManager::Instance().tournamentInfo) {
        const std::vector<TankType> used = progress.GetUsedTank(tournament.number);
        if (!progress.IsAvailableTournament(tournament.number))
            tanks.insert(tanks.end(), used.begin(), used.end());
    }
    return tanks;
}

bool ContentManager::IsUsedInTournamentTank(TankType type) const {
    const std::vector<TankType> tanks = GetUsedTanks();
    return std::ranges::find(tanks, type) != tanks.end();
}

// Flame gives "tank_helios", and a tank without an entry its own name in lower case. Names in the
// map can resemble another tank: "coalition" belongs to Arta, while Koalitsia is reported as
// "frost".
std::string ContentManager::GetNameTankForAnalytics(TankType type) {
    if (const auto name = AnalyticsNames.find(type); name != AnalyticsNames.end())
        return "tank_" + name->second;
    return "tank_" + GetNameTank(type);
}

}
