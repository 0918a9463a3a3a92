#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// Decides which tanks and weapons are marked in the shop. A tank is marked if the player has it or can't pay
/// for it, a weapon if it has enough cards for the next level. Without Initialize there are no marks.
class ShopNotificationManager : public SingletonComponent<ShopNotificationManager> {
    FIELDS(ShopNotificationManager, SingletonComponent<ShopNotificationManager>)

public:
    // Raised when the mark of a tank or weapon appears or disappears.
    Event<TankType, bool> UpdateStatesNotificationBuyTank;
    Event<WeaponType, bool> UpdateStatesNotificationUpgradeWeapon;

    /// Checks all tanks and weapons for the first time.
    void Initialize();

    // Whether the tank or weapon should be marked now.
    bool CheckNotificationBuyTank(TankType type) const;
    bool CheckNotificationUpgradeWeaponByType(WeaponType type) const;

    // Whether any tank or any weapon is marked. The functions whose names begin with Set mark one tank or
    // weapon, or remove its mark.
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
