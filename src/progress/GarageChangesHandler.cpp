#include "progress/GarageChangesHandler.h"

#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GarageChangesHandler)

namespace {

bool IsShown(const std::map<TankType, bool>& marks, TankType type) {
    const auto mark = marks.find(type);
    return mark != marks.end() && mark->second;
}

bool IsAnyShown(const std::map<TankType, bool>& marks) {
    return std::ranges::any_of(
        marks, [](const auto& mark) { return mark.second; });
}

bool CanBuy(const GUITank& tank) {
    return tank.buyType == TankShopType::Usual && !tank.IsBought() &&
           ProgressManager::Instance().Coins >= tank.GetPriceInCoins();
}

/// The cheaper one, or the first of two that cost the same.
void Choose(std::optional<GarageChangesHandler::Offer>& best, const GarageChangesHandler::Offer& offer) {
    if (!best || offer.cost < best->cost)
        best = offer;
}

}

void GarageChangesHandler::OnCreate() {
    SingletonComponent::OnCreate();
    ProgressManager::CoinsUpdate.Add(this, &GarageChangesHandler::OnProgress<bool>);
    ProgressManager::OnTankCardsCountChanged.Add(this, &GarageChangesHandler::OnProgress<TankType>);
    ProgressManager::OnWeaponCardsChanged.Add(this, &GarageChangesHandler::OnProgress<>);
    ProgressManager::OnTankUpgraded.Add(this, &GarageChangesHandler::OnProgress<int>);
    ProgressManager::OnWeaponUpgraded.Add(this, &GarageChangesHandler::OnProgress<int>);
    OnUpdateStatesNotification();
}

bool GarageChangesHandler::CheckNotificationBuyTank(TankType type) const {
    return IsShown(_buyTank, type);
}

bool GarageChangesHandler::CheckNotificationUpgradeTank(TankType type) const {
    return IsShown(_upgradeTank, type);
}

bool GarageChangesHandler::CheckNotificationBuyAnyTank() const {
    return IsAnyShown(_buyTank);
}

bool GarageChangesHandler::CheckNotificationUpgradeAnyTank() const {
    return IsAnyShown(_upgradeTank);
}

bool GarageChangesHandler::CheckNotificationUpgradeAnyWeapon() const {
    const ProgressManager& progress = ProgressManager::Instance();
    return std::ranges::any_of(progress.GetOpenedWeapons(), [&](WeaponType type) {
        return progress.IsWeaponUpgradeAvailable(type, false);
    });
}

void GarageChangesHandler::OnUpdateStatesNotification() {
    const ProgressManager& progress = ProgressManager::Instance();
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks) {
        SetMark(_buyTank, tank->type, CanBuy(*tank), UpdateStatesNotificationBuyTank);
        SetMark(_upgradeTank, tank->type, progress.IsWeaponUpgradeAvailableAtTank(tank->type, false),
                UpdateStatesNotificationUpgradeTank);
    }
    NotificationsUpdated();
}

void GarageChangesHandler::SetMark(Marks& marks, TankType type, bool isShown,
                                   const Event<TankType, bool>& event) {
    if (std::exchange(marks[type], isShown) == isShown)
        return;
    event(type, isShown);
    CompletedAnyNotification();
}

std::optional<GarageChangesHandler::Offer> GarageChangesHandler::CheckLowCostTank() const {
    std::optional<Offer> best;
    for (const Template<GUITank>& tank : ContentManager::Instance().allTanks)
        if (CanBuy(*tank))
            Choose(best, {.tank = tank->type, .cost = tank->GetPriceInCoins()});
    return best;
}

std::optional<GarageChangesHandler::Offer> GarageChangesHandler::CheckLowCostTankUpgrade() const {
    const ProgressManager& progress = ProgressManager::Instance();
    std::optional<Offer> best;
    for (const TankType type : progress.GetOpenedTanks()) {
        const GUITank& tank = *ContentManager::Instance().GetTankByType(type);
        const WeaponUpgradeInfo next = tank.GetUpgradeInfoByLevel(progress.GetTankLevel(type) + 1);
        if (!tank.IsMaxLevel() && progress.GetTankCardsCount(type) >= next.EnoughCardCount)
            Choose(best, {.tank = type, .cost = next.EnoughMoney});
    }
    return best;
}

std::optional<GarageChangesHandler::Offer> GarageChangesHandler::CheckLowCostWeaponUpgrade() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const ContentManager& content = ContentManager::Instance();
    std::optional<Offer> cheapestTank;
    for (const TankType type : progress.GetOpenedTanks())
        Choose(cheapestTank, {.tank = type, .cost = content.GetTankByType(type)->GetPriceInCoins()});
    if (!cheapestTank)
        return {};

    std::optional<Offer> best;
    for (const WeaponType type : content.WeaponTypesForTankType(cheapestTank->tank)) {
        const GUIWeapon& weapon = *content.GetWeaponByType(type);
        const WeaponUpgradeInfo next = weapon.GetWeaponUpgradeInfoByLevel(progress.GetWeaponLevel(type) + 1);
        if (!weapon.IsMaxLevel() && progress.GetWeaponCardsCount(type) >= next.EnoughCardCount)
            Choose(best, {cheapestTank->tank, type, next.EnoughMoney});
    }
    return best;
}

}
