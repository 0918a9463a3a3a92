#pragma once

#include "engine/core/Enum.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/IInitializableAsync.h"
#include "foundation/SingletonComponent.h"
#include "progress/ChestInfo.h"
#include "progress/GUIWeapon.h"
#include "progress/TankReferences.h"
#include "progress/TankWeaponsInfo.h"
#include "progress/WeaponBarInfo.h"
#include "progress/WeaponTypeSpritePair.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(EventMissionRewardType)
DECLARE_ENUM(LevelState)
DECLARE_ENUM(LevelType)
DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class GUITank;
class Tank;

/// The catalogue of all tanks, weapons and chests. Tanks and weapons are collected from their templates.
class ContentManager : public SingletonComponent<ContentManager>, public IInitializableAsync {
    FIELDS(ContentManager, SingletonComponent<ContentManager>, allTanks, tankWeaponsInfos, allWeapons,
           enoughCardsForLevel, allChestsInfo, typeOnlyInGame, weaponCountWhenBoxFall, rankIcons,
           tournamentIcons, currencyIcons, weaponSprites)

public:
    std::vector<Template<GUITank>> allTanks;  ///< All tanks, in the order of TankType.
    std::vector<TankWeaponsInfo> tankWeaponsInfos;
    std::vector<GUIWeapon> allWeapons;
    /// Cards and coins that each weapon level costs, by how rare the weapon is.
    std::map<WeaponPriority, UpgradeTable> enoughCardsForLevel;
    std::vector<ChestInfo> allChestsInfo;
    std::vector<WeaponType> typeOnlyInGame;  ///< Weapons that only crates contain.
    /// A tank that has at most this many weapons left gets new ones from a crate.
    int weaponCountWhenBoxFall = 0;
    std::vector<std::string> rankIcons;  ///< Icons of the tank levels, from level 0 on.
    std::vector<std::string> tournamentIcons;
    std::map<EventMissionRewardType, std::string> currencyIcons;
    /// Icons that GetWeaponSpriteByType returns for some weapons instead of their usual icons.
    std::vector<WeaponTypeSpritePair> weaponSprites;

    Task<> Initialize() override;  ///< Throws if two templates have the same tank type.
    bool IsInitialized() const override { return _isInitialized; }

    // Find tanks and weapons. All three return null if there is no such tank or weapon.
    const GUITank* GetTankByType(TankType type) const;
    const GUITank* GetTankById(int id) const { return GetTankByType(TankType(id)); }
    const GUIWeapon* GetWeaponByType(WeaponType type) const;

    /// Returns the first tank if the saved one is locked, or unknown after a return to an older version.
    TankType GetChosenTank(TankType saved) const;
    const ChestInfo* GetChestByType(ChestsType type) const;

    const std::vector<WeaponInfo>& WeaponInfosForTankType(TankType type) const;
    std::vector<WeaponType> WeaponTypesForTankType(TankType type) const;

    /// Returns the first tank that brings this weapon into a match, or None.
    TankType GetTankTypeByWeaponType(WeaponType type) const;

    // Names of a tank's pictures and animation. For an unknown tank, the first function returns those of the
    // first tank, and the second one empty names.
    TankReferences GetTankRefsByType(TankType type) const;
    TankReferences GetTankReferencesByType(TankType type) const;
    std::string GetWeaponSpriteByType(WeaponType type) const;
    std::string GetCurrencyIconByType(EventMissionRewardType type) const;
    const std::string& GetRankIconByLevel(int tankLevel) const;
    const std::string& GetTournamentIconByNumber(int number) const;

    // Weapons that a tank brings into a match, with the player's levels and cards. Despite its name,
    // WeaponTypesFromWeaponBarInfos makes such a list from types of weapons.
    std::vector<WeaponBarInfo> GetStartWeaponForTank(TankType type) const;
    static std::vector<WeaponBarInfo> WeaponTypesFromWeaponBarInfos(const std::vector<WeaponType>& types,
                                                                    bool isRare);
    int AverageWeaponLevelForTank(TankType type) const;

    // The contents of a crate: either all weapons that the tank has used up, or one special weapon.
    std::vector<WeaponBarInfo> GetRegularWeaponForTank(const Tank& tank) const;
    std::vector<WeaponBarInfo> GetNonRegularWeaponForTank() const;

    /// Prepares a match of any type. If no tank was chosen, the left one is the player's own, and the right
    /// one random.
    void MainMenuScreen_OnPlayButtonClick(LevelType type) const;

    /// Returns the highest level that the cards and coins pay for, with its price. All 0 if there is none. If
    /// withoutCoins is true, only the cards count.
    static WeaponUpgradeInfo GetNewLevelForItem(const UpgradeTable& table, int cards, int coins,
                                                bool withoutCoins);

    bool IsEnoughCoinsForTank(int coins) const;
    /// Returns the most expensive tank that the player can buy with so many coins, or None. Not called.
    TankType GetExpensiveTank(int coins) const;

    bool IsAvailableTankForPlay(TankType type) const;

    // Tanks that have won a tournament, and can't enter any until its pause is over.
    std::vector<TankType> GetUsedTanks() const;
    bool IsUsedInTournamentTank(TankType type) const;

    // Names of tanks in analytics reports, such as "mark7" and "tank_mark7".
    static std::string GetNameTank(TankType type) { return StringExtension::ToLower(NameOf(type)); }
    static std::string GetNameTankForAnalytics(TankType type);

    ContentManager();
    ~ContentManager() override;
    void OnCreate() override;
    void OnEnable() override;

private:
    void FindTanks();
    void FindWeapons();
    void Level_OnLevelStateChanged(LevelState newState, LevelState oldState);

    std::vector<WeaponType> _typeOnlyInGameForThisGame;
    bool _isInitialized = false;
};

}
