#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// Marks in the shop: tanks that need no attention any more, and weapons with enough cards for a higher
/// level. Without Initialize there are none.
class ShopNotificationManager : public SingletonComponent<ShopNotificationManager> {
    FIELDS(ShopNotificationManager, SingletonComponent<ShopNotificationManager>)

public:
    // Whenever a mark appears or disappears.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    Event<WeaponType, bool> UpdateStatesNotificationUpgradeWeapon;

    /// Looks at the whole catalogue for the first time.
    void Initialize();

    // How it is now: the player cannot pay the tank or has it already, or he has the cards for the weapon.
    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeWeaponByType(WeaponType type) const;

    // The marks.
    bool CheckNotificationBuyAnyTank() const;
    bool CheckNotificationUpgradeAnyWeapon() const;
    void SetStateNotificationBuyTank(TankType type, bool isShown);
    void SetStateNotificationUpgradeWeapon(WeaponType type, bool isShown);

    void OnEnable() override;

private:
    void OnUpdateStatesNotification(bool hasMoreCoins);

    std::map<TankType, bool> _statesNotificationBuyTank;
    std::map<WeaponType, bool> _statesNotificationUpgradeWeapon;
};

}
