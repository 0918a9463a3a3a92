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

/// The catalogue of all tanks, weapons and chests. It finds tanks and weapons by their templates.
class ContentManager : public SingletonComponent<ContentManager>, public IInitializableAsync {
    FIELDS(ContentManager, SingletonComponent<ContentManager>, allTanks, tankWeaponsInfos, allWeapons,
           enoughCardsForLevel, allChestsInfo, typeOnlyInGame, weaponCountWhenBoxFall, rankIcons,
           tournamentIcons, currencyIcons, weaponSprites)

public:
    std::vector<Template<GUITank>> allTanks;  ///< In the order of TankType.
    std::vector<TankWeaponsInfo> tankWeaponsInfos;
    std::vector<GUIWeapon> allWeapons;
    std::map<WeaponPriority, UpgradeTable> enoughCardsForLevel;  ///< Of weapons.
    std::vector<ChestInfo> allChestsInfo;
    std::vector<WeaponType> typeOnlyInGame;  ///< Only crates give them.
    int weaponCountWhenBoxFall = 0;          ///< Who has so few weapons left gets a crate that refills them.
    std::vector<std::string> rankIcons;      ///< By tank level.
    std::vector<std::string> tournamentIcons;
    std::map<EventMissionRewardType, std::string> currencyIcons;
    std::vector<WeaponTypeSpritePair>
        weaponSprites;  ///< Of weapons that GetWeaponSpriteByType shows otherwise.

    /// Fails if two tanks are of one type.
    Task<> Initialize() override;
    bool IsInitialized() const override { return _isInitialized; }

    // Null if there is none.
    const GUITank* GetTankByType(TankType type) const;
    const GUITank* GetTankById(int id) const { return GetTankByType(TankType(id)); }
    const GUIWeapon* GetWeaponByType(WeaponType type) const;

    /// The tank that the player has chosen. One that is unknown or locked, like a newer one that an older
    /// game finds in the store, gives way to the first.
    TankType GetChosenTank(TankType saved) const;
    const ChestInfo* GetChestByType(ChestsType type) const;

    /// What a tank brings into a match.
    const std::vector<WeaponInfo>& WeaponInfosForTankType(TankType type) const;
    std::vector<WeaponType> WeaponTypesForTankType(TankType type) const;

    /// The first tank that has the weapon in its set.
    TankType GetTankTypeByWeaponType(WeaponType type) const;

    // Names of drawings.
    TankReferences GetTankRefsByType(TankType type) const;  ///< An unknown tank looks like the first one,
    TankReferences GetTankReferencesByType(TankType type) const;  ///< or like nothing.
    std::string GetWeaponSpriteByType(WeaponType type) const;
    std::string GetCurrencyIconByType(EventMissionRewardType type) const;
    const std::string& GetRankIconByLevel(int tankLevel) const;
    const std::string& GetTournamentIconByNumber(int number) const;

    // Weapons as a match wants them, with the levels and cards of the player.
    std::vector<WeaponBarInfo> GetStartWeaponForTank(TankType type) const;
    static std::vector<WeaponBarInfo> WeaponTypesFromWeaponBarInfos(const std::vector<WeaponType>& types,
                                                                    bool isRare);
    int AverageWeaponLevelForTank(TankType type) const;

    // What comes out of crates: all of its set that a tank has fired, or something special.
    std::vector<WeaponBarInfo> GetRegularWeaponForTank(const Tank& tank) const;
    std::vector<WeaponBarInfo> GetNonRegularWeaponForTank() const;

    /// Completes a match that begins in the menu: whoever was not chosen is the player's own tank on the
    /// left, and any tank on the right.
    void MainMenuScreen_OnPlayButtonClick(LevelType type) const;

    /// The highest row that so many cards and coins would pay.
    static WeaponUpgradeInfo GetNewLevelForItem(const UpgradeTable& table, int cards, int coins,
                                                bool withoutCoins);

    // Of the tanks that are still missing.
    bool IsEnoughCoinsForTank(int coins) const;
    TankType GetExpensiveTank(int coins) const;  ///< The dearest that so many coins buy, or none.

    bool IsAvailableTankForPlay(TankType type) const;

    // The tanks that rest after a tournament.
    std::vector<TankType> GetUsedTanks() const;
    bool IsUsedInTournamentTank(TankType type) const;

    // What reports call a tank: "mark7", "tank_mark7".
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
