#pragma once

#include "battle/tanks/TankType.h"
#include "battle/weapons/base/WeaponType.h"
#include "foundation/SingletonComponent.h"

#include <map>
#include <optional>

namespace GameFlow {

/// Knows where the garage has something to do: a tank to buy, a tank or weapon to upgrade. Marks on buttons
/// and tank cards tell the player.
class GarageChangesHandler : public SingletonComponent<GarageChangesHandler> {
    FIELDS(GarageChangesHandler, SingletonComponent<GarageChangesHandler>)

public:
    // Whenever a mark appears or disappears.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    Event<TankType, bool> UpdateStatesNotificationUpgradeTank;  ///< Or one of its weapons.
    Event<> CompletedAnyNotification;

    Event<> NotificationsUpdated;  ///< After each look at all tanks.

    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeTank(TankType type) const;
    bool CheckNotificationBuyAnyTank() const;
    bool CheckNotificationUpgradeAnyTank() const;
    bool CheckNotificationUpgradeAnyWeapon() const;

    /// Looks at all tanks again. It happens by itself when coins, cards or levels change.
    void OnUpdateStatesNotification();

    // The cheapest thing to do, if there is any.
    struct Offer {
        TankType tank = TankType::None;
        WeaponType weapon = WeaponType::None;
        int cost = 0;
    };
    std::optional<Offer> CheckLowCostTank() const;
    std::optional<Offer> CheckLowCostTankUpgrade() const;
    std::optional<Offer> CheckLowCostWeaponUpgrade() const;

    void OnCreate() override;

private:
    using Marks = std::map<TankType, bool>;

    template<typename... Arguments>
    void OnProgress(Arguments...) {
        OnUpdateStatesNotification();
    }
    void SetMark(Marks& marks, TankType type, bool isShown, const Event<TankType, bool>& event);

    Marks _buyTank;
    Marks _upgradeTank;
};

}
