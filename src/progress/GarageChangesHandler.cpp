/*
 * Keeps three maps from tank type to a flag, for purchases, tank upgrades and weapon upgrades, and
 * tells listeners when a flag flips. Initialize creates the entries silently. Afterwards
 * OnUpdateStatesNotification works out the flags again and passes them through SetState, which
 * changes only existing entries. The CheckNotification methods read the stored flags, while
 * CheckBuyTank, CheckUpgradeTank and CheckUpgradeWeaponByType ask the managers. The CheckLowCost
 * methods don't use the maps, but search for the cheapest offer in each call.
 */
#include "progress/GarageChangesHandler.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

namespace {

// A type without an entry counts as not shown. Using find keeps the map unchanged, where
// operator[] would add an entry.
bool IsShown(const std::map<TankType, bool>& states, TankType type) {
    const auto state = states.find(type);
    return state != states.end() && state->second;
}

bool IsAnyShown(const std::map<TankType, bool>& states) {
    return std::ranges::any_of(
        states, [](const auto& state) { return state.second; });
}

// On equal costs the earlier offer stays: of 300, 200 and 200, the second wins.
void Choose(std::optional<GarageChangesHandler::Offer>& best, const GarageChangesHandler::Offer& offer) {
    if (!best || offer.cost < best->cost)
        best = offer;
}

}

// Writes the maps directly because SetState ignores types that have no entry yet. No events are
// raised, so listeners have to read the first state themselves.
Task<> GarageChangesHandler::Initialize() {
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks) {
        const TankType type = tank->type;
        const bool canUpgradeWeapon = CheckUpgradeWeaponByType(type);
        _statesNotificationBuyTank[type] = CheckBuyTank(type);
        _statesNotificationUpgradeTank[type] = canUpgradeWeapon || CheckUpgradeTank(type);
        _statesNotificationUpgradeWeapon[type] = canUpgradeWeapon;
    }
    // Nothing is awaited, but co_return is what makes this function a coroutine.
    co_return;
}

// The exact price is enough: 500 coins mark a tank that costs 500. An unknown type gives false.
bool GarageChangesHandler::CheckBuyTank(TankType type) const {
    const GUITank* tank = ContentManager::Instance().GetTankByType(type);
    return tank && tank->buyType == TankShopType::Usual && !tank->IsBought() &&
           ProgressManager::Instance().Coins >= tank->GetPriceInCoins();
}

bool GarageChangesHandler::CheckUpgradeTank(TankType type) const {
    return ProgressManager::Instance().IsTankUpgradeAvailable(type, false);
}

bool GarageChangesHandler::CheckUpgradeWeaponByType(TankType type) const {
    return ProgressManager::Instance().IsWeaponUpgradeAvailableAtTank(type, false);
}

bool GarageChangesHandler::CheckNotificationBuyTank(TankType type) const {
    return IsShown(_statesNotificationBuyTank, type);
}

bool GarageChangesHandler::CheckNotificationUpgradeTank(TankType type) const {
    return IsShown(_statesNotificationUpgradeTank, type);
}

bool GarageChangesHandler::CheckNotificationBuyAnyTank() const {
    return IsAnyShown(_statesNotificationBuyTank);
}

bool GarageChangesHandler::CheckNotificationUpgradeAnyTank() const {
    return IsAnyShown(_statesNotificationUpgradeTank);
}

bool GarageChangesHandler::CheckNotificationUpgradeAnyWeapon() const {
    return IsAnyShown(_statesNotificationUpgradeWeapon);
}

void GarageChangesHandler::SetStateNotificationBuyTank(TankType type, bool isShown) {
    SetState(_statesNotificationBuyTank, type, isShown, UpdateStatesNotificationBuyTank);
}

void GarageChangesHandler::SetStateNotificationUpgradeTank(TankType type, bool isShown) {
    SetState(_statesNotificationUpgradeTank, type, isShown, UpdateStatesNotificationUpgradeTank);
}

void GarageChangesHandler::SetStateNotificationUpgradeWeapon(TankType type, bool isShown) {
    SetState(_statesNotificationUpgradeWeapon, type, isShown, UpdateStatesNotificationUpgradeTankWeapon);
}

// The method can be const because it changes the map only through the reference that the caller
// passes. The exchange stores the new flag and returns the old one, so setting the same value
// again raises nothing.
void GarageChangesHandler::SetState(States& states, TankType type, bool isShown,
                                    const Event<TankType, bool>& event) const {
    const auto state = states.find(type);
    if (state == states.end() || std::exchange(state->second, isShown) == isShown)
        return;
    // The flag is stored before this event, so handlers that read it back get the new value.
    // CompletedAnyNotification follows for each flip, and one update of all marks can raise it
    // several times.
    event(type, isShown);
    CompletedAnyNotification();
}

// The setters only assign to existing entries, so they don't disturb the loops over the same maps.
// During the first loop the upgrade flags can still be old; a listener that needs all three maps
// up to date should wait for NotificationsUpdated.
void GarageChangesHandler::OnUpdateStatesNotification() {
    for (const auto& [type, isShown] : _statesNotificationBuyTank)
        SetStateNotificationBuyTank(type, CheckBuyTank(type));
    for (const auto& [type, isShown] : _statesNotificationUpgradeTank)
        SetStateNotificationUpgradeTank(type, CheckUpgradeTank(type) || CheckUpgradeWeaponByType(type));
    for (const auto& [type, isShown] : _statesNotificationUpgradeWeapon)
        SetStateNotificationUpgradeWeapon(type, CheckUpgradeWeaponByType(type));
    NotificationsUpdated();
}

// Considers only tanks that the player can pay for now, and returns nullopt if there are none.
std::optional<GarageChangesHandler::Offer> GarageChangesHandler::CheckLowCostTank() const {
    std::optional<Offer> best;
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks)
        if (CheckBuyTank(tank->type))
            Choose(best, {.tank = tank->type, .cost = tank->GetPriceInCoins()});
    return best;
}

std::optional<GarageChangesHandler::Offer> GarageChangesHandler::CheckLowCostTankUpgrade() const {
    const ProgressManager& progress = ProgressManager::Instance();
    std::optional<Offer> best;
    for (const TankType type : progress.GetOpenedTanks()) {
        // Relies on ContentManager knowing each opened tank.
        const GUITank& tank = *ContentManager::Instance().GetTankByType(type);
        const WeaponUpgradeInfo next = tank.GetUpgradeInfoByLevel(progress.GetTankLevel(type) + 1);
        // At the maximum level there is no next level, so the values in next count only after the
        // IsMaxLevel check. Coins are not compared here.
        if (!tank.IsMaxLevel() && progress.GetTankCardsCount(type) >= next.EnoughCardCount)
            Choose(best, {.tank = type, .cost = next.EnoughMoney});
    }
    return best;
}

// Looks only at the weapons of the player's cheapest tanks, normally the free ones.
std::optional<GarageChangesHandler::Offer> GarageChangesHandler::CheckLowCostWeaponUpgrade() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    const std::vector<TankType> tanks = progress.GetOpenedTanks();
    const auto priceOf = [&](TankType type) { return content.GetTankByType(type)->GetPriceInCoins(); };
    // Without opened tanks this is the end iterator, but then the loop below has no passes and
    // never dereferences it.
    const auto cheapest = std::ranges::min_element(tanks, {}, priceOf);

    std::optional<Offer> best;
    for (const TankType tank : tanks) {
        // Several tanks can share the lowest price: with prices 0, 0 and 500, the first two are
        // searched.
        if (priceOf(tank) != priceOf(*cheapest))
            continue;
        for (const WeaponType type : content.WeaponTypesForTankType(tank)) {
            const GUIWeapon& weapon = *content.GetWeaponByType(type);
            const WeaponUpgradeInfo next =
                weapon.GetWeaponUpgradeInfoByLevel(progress.GetWeaponLevel(type) + 1);
            // If two of these tanks list the same weapon, its cost is equal both times and the
            // offer names the first tank.
            if (progress.IsWeaponUpgradeAvailable(type, true))
                Choose(best, {tank, type, next.EnoughMoney});
        }
    }
    return best;
}

}
