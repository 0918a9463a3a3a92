#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// Decides which tanks and weapons are marked in the shop. The mark of a tank means that the player can't buy
/// it now, because they own it or have too few coins. The mark of a weapon means that it has enough cards for
/// the next level. Without Initialize there are no marks.
class ShopNotificationManager : public SingletonComponent<ShopNotificationManager> {
    FIELDS(ShopNotificationManager, SingletonComponent<ShopNotificationManager>)

public:
    // These events are raised when the mark of a tank or weapon in the shop appears or disappears.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    Event<WeaponType, bool> UpdateStatesNotificationUpgradeWeapon;

    /// Decides for all tanks and weapons whether they are marked in the shop. Must be called once at the
    /// start.
    void Initialize();

    // These functions return whether the tank or weapon should be marked in the shop now.
    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeWeaponByType(WeaponType type) const;

    // These functions return whether any tank or any weapon is marked in the shop. The functions whose names
    // begin with Set mark one tank or weapon, or remove its mark.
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
