#pragma once

#include "engine/core/Enum.h"
#include "progress/SavedProgress.h"
#include "progress/TankUpgradeInfo.h"
#include "progress/WeaponBarInfo.h"

#include <map>
#include <vector>

namespace GameFlow {

DECLARE_ENUM(TankAchievementType)
DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// What is stored for each tank and weapon. It is a part of ProgressManager.
class SavedArsenal : public SavedProgress {
public:
    // Tanks begin at level 0, weapons at 1. Cards pay for the next levels.
    int GetTankLevel(TankType tankType) const;
    int GetTankCardsCount(TankType tankType) const;
    int GetWeaponLevel(WeaponType weaponType) const;
    int GetWeaponCardsCount(WeaponType weaponType) const;
    std::map<TankType, TankUpgradeInfo> GetTankLevels(const std::vector<TankType>& tankTypes) const;
    std::map<WeaponType, WeaponBarInfo> GetWeaponLevels(const std::vector<WeaponType>& weaponTypes) const;

    void SetTankInfo(TankType tankType, int newLevel, int cardsCount);
    void SetWeaponInfo(WeaponType weaponType, int newLevel, int cardsCount);
    void SetWeaponLevel(WeaponType weaponType, int newLevel);
    void AppendWeaponLevel(WeaponType weaponType, int appendLevelValue);

    // What the player has done with a tank, and the achievements that were claimed for it.
    int GetTankWins(TankType tankType) const;
    void SetTankWins(TankType tankType, int value);
    void IncTankWins(TankType tankType);
    int GetTankDestroys(TankType tankType) const;
    void SetTankDestroys(TankType tankType, int value);
    void IncTankDestroys(TankType tankType);
    int GetTankAchievementLevel(TankAchievementType achievementType, TankType tankType) const;
    void SetTankAchievementLevel(TankAchievementType achievementType, TankType tankType, int level);

    /// The tank has got something that its mark in the garage should tell.
    bool GetTankUpgradeNotification(TankType tankType) const;
    void SetTankUpgradeNotification(bool inValue, TankType tankType);

    /// Weapons that the player has got and not yet fired.
    std::vector<WeaponType> GetNewOpenNotPlayedWeapons() const;
    void AddNewNotPlayedWeapon(WeaponType weaponType);
    void RemoveNewPlayedWeapon(const std::vector<WeaponType>& weapons);
};

}
