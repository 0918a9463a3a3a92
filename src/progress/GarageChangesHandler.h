#pragma once

#include "foundation/GameFlow.h"
#include "foundation/IInitializableAsync.h"
#include "foundation/PlainManager.h"

#include <map>
#include <optional>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// Knows where the garage has something to do: a tank to buy, a tank or weapon to upgrade. Marks on buttons
/// and tank cards tell the player.
class GarageChangesHandler : public PlainManager<GarageChangesHandler>, public IInitializableAsync {
public:
    // Whenever a mark appears or disappears.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    Event<TankType, bool> UpdateStatesNotificationUpgradeTank;  ///< Or one of its weapons.
    Event<TankType, bool> UpdateStatesNotificationUpgradeTankWeapon;
    Event<> CompletedAnyNotification;

    Event<> NotificationsUpdated;  ///< After each look at all tanks.

    /// Looks at all tanks for the first time. There are no marks before.
    Task<> Initialize() override;
    bool IsInitialized() const override { return !_statesNotificationBuyTank.empty(); }

    // What could be done now.
    bool CheckBuyTank(TankType type) const;
    bool CheckUpgradeTank(TankType type) const;
    bool CheckUpgradeWeaponByType(TankType type) const;

    // The marks.
    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeTank(TankType type) const;
    bool CheckNotificationBuyAnyTank() const;
    bool CheckNotificationUpgradeAnyTank() const;
    bool CheckNotificationUpgradeAnyWeapon() const;

    void SetStateNotificationBuyTank(TankType type, bool isShown);
    void SetStateNotificationUpgradeTank(TankType type, bool isShown);
    void SetStateNotificationUpgradeWeapon(TankType type, bool isShown);

    /// Looks at all tanks again. ProgressManager calls this when coins, cards or levels have changed.
    void OnUpdateStatesNotification();

    // The cheapest thing to do, if there is any.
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
