#pragma once

#include "foundation/GameFlow.h"
#include "foundation/IInitializableAsync.h"
#include "foundation/PlainManager.h"

#include <map>
#include <optional>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// Keeps the marks on buttons and tank cards that tell the player what can be done in the garage: buy a tank,
/// or upgrade a tank or weapon.
class GarageChangesHandler : public PlainManager<GarageChangesHandler>, public IInitializableAsync {
public:
    // Raised when the mark that the player can buy a tank appears or disappears.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    /// Raised when the mark that a tank can be upgraded appears or disappears. One weapon that can be
    /// upgraded is enough for this mark.
    Event<TankType, bool> UpdateStatesNotificationUpgradeTank;
    Event<TankType, bool> UpdateStatesNotificationUpgradeTankWeapon;
    Event<> CompletedAnyNotification;

    /// Raised whenever the game has checked again which tanks the player can buy or upgrade.
    Event<> NotificationsUpdated;

    /// Finds out for the first time which tanks the player can buy or upgrade, so that the garage can mark
    /// them. Before that there are no marks.
    Task<> Initialize() override;
    bool IsInitialized() const override { return !_statesNotificationBuyTank.empty(); }

    // These functions return whether the player can now buy the tank, upgrade it, or upgrade one of its
    // weapons.
    bool CheckBuyTank(TankType type) const;
    bool CheckUpgradeTank(TankType type) const;
    bool CheckUpgradeWeaponByType(TankType type) const;

    // These functions return whether the garage now shows a mark that the player can buy or upgrade
    // something: this tank, or any tank or weapon.
    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeTank(TankType type) const;
    bool CheckNotificationBuyAnyTank() const;
    bool CheckNotificationUpgradeAnyTank() const;
    bool CheckNotificationUpgradeAnyWeapon() const;

    void SetStateNotificationBuyTank(TankType type, bool isShown);
    void SetStateNotificationUpgradeTank(TankType type, bool isShown);
    void SetStateNotificationUpgradeWeapon(TankType type, bool isShown);

    /// Updates the marks on the tanks that the player can buy or upgrade. ProgressManager calls this when
    /// coins, cards or levels have changed.
    void OnUpdateStatesNotification();

    // The cheapest purchase or upgrade in the garage. For an upgrade the player has enough cards, but perhaps
    // not enough coins.
    struct Offer {
        TankType tank{};
        WeaponType weapon{};
        int cost = 0;
    };
    std::optional<Offer> CheckLowCostTank() const;
    std::optional<Offer> CheckLowCostTankUpgrade() const;
    std::optional<Offer> CheckLowCostWeaponUpgrade() const;

private:
    using States = std::map<TankType, bool>;

    void SetState(States& states, TankType type, bool isShown, const Event<TankType, bool>& event) const;

    States _statesNotificationBuyTank;
    States _statesNotificationUpgradeTank;
    States _statesNotificationUpgradeWeapon;
};

}
