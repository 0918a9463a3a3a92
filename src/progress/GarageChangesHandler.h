#pragma once

#include "foundation/GameFlow.h"
#include "foundation/IInitializableAsync.h"
#include "foundation/PlainManager.h"

#include <map>
#include <optional>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// Keeps the marks on buttons and tank cards: that a tank can be bought, or a tank or weapon upgraded.
class GarageChangesHandler : public PlainManager<GarageChangesHandler>, public IInitializableAsync {
public:
    // Raised when a mark appears or disappears. One upgradable weapon is enough for the mark of its tank.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    Event<TankType, bool> UpdateStatesNotificationUpgradeTank;
    Event<TankType, bool> UpdateStatesNotificationUpgradeTankWeapon;
    Event<> CompletedAnyNotification;

    Event<> NotificationsUpdated;  ///< Raised after each check of all marks.

    /// Sets the marks for the first time. Before that there are none.
    Task<> Initialize() override;
    bool IsInitialized() const override { return !_statesNotificationBuyTank.empty(); }

    // Whether the player can now buy the tank, upgrade it, or upgrade anything: the tank or its weapons.
    bool CheckBuyTank(TankType type) const;
    bool CheckUpgradeTank(TankType type) const;
    bool CheckUpgradeWeaponByType(TankType type) const;

    // Whether the garage now shows a mark: on this tank, or for any tank or weapon.
    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeTank(TankType type) const;
    bool CheckNotificationBuyAnyTank() const;
    bool CheckNotificationUpgradeAnyTank() const;
    bool CheckNotificationUpgradeAnyWeapon() const;

    void SetStateNotificationBuyTank(TankType type, bool isShown);
    void SetStateNotificationUpgradeTank(TankType type, bool isShown);
    void SetStateNotificationUpgradeWeapon(TankType type, bool isShown);

    /// Updates all marks. ProgressManager calls this when coins, cards or levels have changed.
    void OnUpdateStatesNotification();

    // The cheapest purchase or upgrade. The player has the cards for the upgrade, but perhaps not the coins.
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
