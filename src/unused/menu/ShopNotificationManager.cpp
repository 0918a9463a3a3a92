/*
 * Keeps one flag for each tank and weapon type and raises an event when a flag changes. Initialize
 * fills both maps; after that, each coin update computes the flags again and passes them through
 * the Set functions, which compare them with the stored ones.
 */
#include "unused/menu/ShopNotificationManager.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(ShopNotificationManager)

namespace {

// A weapon at level 5 can still be marked, if it has the cards for level 6. One at level 6 can't.
constexpr int HighestLevelToUpgrade = 5;

template<typename States>
bool IsAnyShown(const States& states) {
    return std::ranges::any_of(
        states, [](const auto& state) { return state.second; });
}

}

// Writes to the maps directly, so the first marks raise no events.
void ShopNotificationManager::Initialize() {
    const ContentManager& content = ContentManager::Instance();
    for (const Template<GUITank>& tank : content.allTanks)
        _statesNotificationBuyTank[tank->type] = CheckNotificationBuyTank(tank->type);
    for (const GUIWeapon& weapon : content.allWeapons)
        _statesNotificationUpgradeWeapon[weapon.type] = CheckNotificationUpgradeWeaponByType(weapon.type);
}

void ShopNotificationManager::OnEnable() {
    Listen(ProgressManager::CoinsUpdate, &ShopNotificationManager::OnUpdateStatesNotification);
}

bool ShopNotificationManager::CheckNotificationBuyTank(TankType type) const {
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    const ProgressManager& progress = ProgressManager::Instance();
    const std::vector<TankType> opened = progress.GetOpenedTanks();
    return (tank && progress.Coins < tank->GetPriceInCoins()) ||
           std::ranges::find(opened, type) != opened.end();
}

bool ShopNotificationManager::CheckNotificationUpgradeWeaponByType(WeaponType type) const {
    const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(type);
    const ProgressManager& progress = ProgressManager::Instance();
    const int level = progress.GetWeaponLevel(type);
    // The null and level tests come first, so upgrade info is requested only for levels 2 to 6.
    return weapon && level > 0 && level <= HighestLevelToUpgrade &&
           progress.GetWeaponCardsCount(type) >=
               weapon->GetWeaponUpgradeInfoByLevel(level + 1).EnoughCardCount;
}

bool ShopNotificationManager::CheckNotificationBuyAnyTank() const {
    return IsAnyShown(_statesNotificationBuyTank);
}

bool ShopNotificationManager::CheckNotificationUpgradeAnyWeapon() const {
    return IsAnyShown(_statesNotificationUpgradeWeapon);
}

void ShopNotificationManager::SetStateNotificationBuyTank(TankType type, bool isShown) {
    // The new state is stored before the event is raised, so listeners that query the manager
    // already see it. A type without an entry counts as unmarked: setting it to false raises
    // nothing.
    if (std::exchange(_statesNotificationBuyTank[type], isShown) != isShown)
        UpdateStatesNotificationBuyTank(type, isShown);
}

void ShopNotificationManager::SetStateNotificationUpgradeWeapon(WeaponType type, bool isShown) {
    if (std::exchange(_statesNotificationUpgradeWeapon[type], isShown) != isShown)
        UpdateStatesNotificationUpgradeWeapon(type, isShown);
}

void ShopNotificationManager::OnUpdateStatesNotification(bool) {
    // Loops over a copy, so entries that listeners add meanwhile don't join this pass. Only types
    // that already have an entry are checked.
    for (const auto& [type, isShown] : std::map(_statesNotificationBuyTank))
        SetStateNotificationBuyTank(type, CheckNotificationBuyTank(type));
    for (const auto& [type, isShown] : std::map(_statesNotificationUpgradeWeapon))
        SetStateNotificationUpgradeWeapon(type, CheckNotificationUpgradeWeaponByType(type));
}

}
