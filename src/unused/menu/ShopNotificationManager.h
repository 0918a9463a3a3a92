#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// Marks tanks and weapons in the shop, and checks the marks whenever the player's coins change. A marked
/// tank can't be bought now: the player owns it or has too few coins. A marked weapon has enough cards for
/// the next level.
class ShopNotificationManager : public SingletonComponent<ShopNotificationManager> {
    FIELDS(ShopNotificationManager, SingletonComponent<ShopNotificationManager>)

public:
    // Raised when a mark appears or disappears.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    Event<WeaponType, bool> UpdateStatesNotificationUpgradeWeapon;

    /// Must be called once at the start. Without this call there are no marks.
    void Initialize();

    // Whether the tank or weapon should be marked now.
    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeWeaponByType(WeaponType type) const;

    // Whether any tank or any weapon is marked. The Set functions add or remove a mark.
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
