#pragma once

#include "battle/tanks/TankType.h"
#include "battle/weapons/base/WeaponType.h"
#include "progress/SavedProgress.h"
#include "progress/WeaponUpgradeInfo.h"

#include <string>
#include <vector>

namespace GameFlow {

/// The tanks and weapons of the player, with their levels and upgrade cards. It is a part of ProgressManager.
class Arsenal : public SavedProgress {
public:
    /// In the order of the catalogue.
    std::vector<TankType> GetOpenedTanks() const;

    /// The weapons of all opened tanks, each once.
    std::vector<WeaponType> GetOpenedWeapons() const;

    // Tanks begin at level 0, weapons at 1.
    int GetTankLevel(TankType type) const;
    int GetTankCardsCount(TankType type) const;
    int GetWeaponLevel(WeaponType type) const;
    int GetWeaponCardsCount(WeaponType type) const;
    void SetTankInfo(TankType type, int level, int cardsCount);
    void SetWeaponInfo(WeaponType type, int level, int cardsCount);

    // The texts are for reports: what happened, to what kind of thing, and where.
    void SetTankCardsCount(TankType type, int cardsCount, const std::string& activityType,
                           const std::string& category, const std::string& source);
    void SetWeaponCardsCount(WeaponType type, int cardsCount, const std::string& activityType,
                             const std::string& category, const std::string& source);

    /// Counts a tank that the player has just got, and marks its weapons as new.
    void AddNewTank(TankType type);

    /// Weapons that the player has got and not yet fired.
    std::vector<WeaponType> GetNewOpenNotPlayedWeapons() const;
    void RemoveNewPlayedWeapon(const std::vector<WeaponType>& playedWeapons);

    /// Pays with cards and coins for one level more, and tells whether that was possible.
    bool UpgradeTank(TankType type);
    bool UpgradeWeapon(WeaponType type);

    bool IsTankUpgradeAvailable(TankType type, bool withoutCoins) const;
    bool IsWeaponUpgradeAvailable(WeaponType type, bool withoutCoins) const;

    /// Whether the tank or any of its weapons can be upgraded.
    bool IsWeaponUpgradeAvailableAtTank(TankType type, bool withoutCoins) const;

    /// A weapon that has enough cards, and its tank. The tutorial points at them; without any it has nothing
    /// to say.
    struct UpgradableWeapon {
        TankType tank = TankType::None;
        WeaponType weapon = WeaponType::None;
    };
    UpgradableWeapon GetTutorialUpgradeWeapon() const;

private:
    struct Record;
    bool HasCardsFor(WeaponType type, bool withoutCoins) const;
    bool Upgrade(const std::string& key, Record record, const UpgradeTable& table, const std::string& kind,
                 const std::string& name);
};

}
