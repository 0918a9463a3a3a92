#pragma once

#include "progress/SavedArsenal.h"
#include "progress/WeaponUpgradeInfo.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class GUITank;

/// How the player gets tanks and weapons and makes them better. It is a part of ProgressManager.
class Arsenal : public SavedArsenal {
public:
    /// In the order of the catalogue, which knows who may drive what.
    std::vector<TankType> GetOpenedTanks() const;

    /// The weapons of all opened tanks, each once.
    std::vector<WeaponType> GetOpenedWeapons() const;

    // Their levels and cards.
    using SavedArsenal::GetTankLevels;
    std::map<TankType, TankUpgradeInfo> GetTankLevels() const { return GetTankLevels(GetOpenedTanks()); }
    std::map<WeaponType, WeaponBarInfo> GetWeaponsLevels() const {
        return GetWeaponLevels(GetOpenedWeapons());
    }
    std::map<WeaponType, WeaponBarInfo> GetAllWeaponsLevels() const;  ///< Also of those that are not opened.

    // The texts are for reports: what happened, to what kind of thing, and where.
    void SetTankCardsCount(TankType tankType, int newCardsCount, const std::string& activityType,
                           const std::string& category, const std::string& source);
    void SetWeaponCardsCount(WeaponType weaponType, int newCardsCount, const std::string& activityType,
                             const std::string& category, const std::string& source);

    /// Counts a tank that the player is about to get, with its weapons.
    void AddNewTank(TankType tankType);
    void AddNewWeapon(WeaponType weaponType);

    /// One level more if the player has it already.
    void AddWeaponByType(WeaponType weaponType, bool isNewNotPlayedWeapon);

    /// Pays with cards and coins for one level more, and tells whether that was possible.
    bool UpgradeTank(TankType tankType);
    bool UpgradeWeapon(WeaponType weaponType);

    bool IsTankUpgradeAvailable(TankType tankType, bool withoutCoins) const;
    bool IsTankUpgradeAvailable(const GUITank& guiTank, bool withoutCoins) const;
    bool IsWeaponUpgradeAvailable(WeaponType weaponType, bool withoutCoins) const;

    /// Whether the tank or any of its weapons can be upgraded.
    bool IsWeaponUpgradeAvailableAtTank(TankType type, bool withoutCoins) const;

    /// Looks for a weapon that has enough cards, which the tutorial can point at.
    bool IsAvailableTutorialUpgradeWeapon();
    WeaponType AvailableTutorialWeaponType{};
    TankType AvailableTutorialTankType{};

    /// Whether the player could buy a second tank.
    bool IsAvailableTutorialBuyTank() const;

private:
    /// What is upgraded, as reports call it.
    struct Item {
        std::string kind;
        std::string name;
        TankType tank;
    };
    void PayUpgrade(const Item& item, const WeaponUpgradeInfo& price) const;
    void ReportUpgrade(const Item& item, const WeaponUpgradeInfo& price, int newLevel) const;
    bool HasCardsFor(WeaponType type, bool withoutCoins) const;
};

}
