#pragma once

#include "battle/LevelState.h"
#include "battle/tanks/TankType.h"
#include "battle/weapons/base/WeaponType.h"
#include "foundation/SingletonComponent.h"
#include "progress/ChestInfo.h"
#include "progress/GUIWeapon.h"
#include "progress/WeaponBarInfo.h"

#include <map>

namespace GameFlow {

class GUITank;
class Tank;
struct WeaponInfo;

/// The catalogue of all tanks, weapons and chests: templates/managers/ContentManager.yaml.
class ContentManager : public SingletonComponent<ContentManager> {
    FIELDS(ContentManager, SingletonComponent<ContentManager>, allTanks, weaponsByPriority, weaponUpgrades,
           allChestsInfo, typeOnlyInGame, weaponCountWhenBoxFall, rankIcons, tournamentIcons)

public:
    std::vector<Template<GUITank>> allTanks;  ///< As the garage shows them.
    std::map<WeaponPriority, std::vector<WeaponType>> weaponsByPriority;
    std::map<WeaponPriority, UpgradeTable> weaponUpgrades;
    std::vector<ChestInfo> allChestsInfo;
    std::vector<WeaponType> typeOnlyInGame;  ///< Only crates give them.
    int weaponCountWhenBoxFall = 0;          ///< Who has so few weapons left gets a crate that refills them.
    std::vector<std::string> rankIcons;      ///< By tank level.
    std::vector<std::string> tournamentIcons;

    const std::vector<GUIWeapon>& GetAllWeapons() const { return _allWeapons; }

    // Null if there is none.
    const GUITank* GetTankByType(TankType type) const;
    const GUIWeapon* GetWeaponByType(WeaponType type) const;
    const ChestInfo* GetChestByType(ChestsType type) const;

    /// What a tank brings into a match, the first weapon loaded. Weapons without a template are left out.
    const std::vector<WeaponInfo>& WeaponInfosForTankType(TankType type) const;
    std::vector<WeaponType> WeaponTypesForTankType(TankType type) const;

    /// The first tank that has the weapon in its set.
    TankType GetTankTypeByWeaponType(WeaponType type) const;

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

    const UpgradeTable& GetWeaponUpgrades(WeaponPriority priority) const;

    /// The highest row that so many cards and coins would pay.
    static WeaponUpgradeInfo GetNewLevelForItem(const UpgradeTable& table, int cards, int coins,
                                                bool withoutCoins);

    bool IsEnoughCoinsForTank(int coins) const;  ///< For any that is still missing.
    bool IsAvailableTankForPlay(TankType type) const;

    /// Whether the tank rests after a tournament.
    bool IsUsedInTournamentTank(TankType type) const;

    static std::string GetNameTankForAnalytics(TankType type);

    ContentManager();
    ~ContentManager() override;
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Level_OnLevelStateChanged(LevelState newState, LevelState oldState);

    std::vector<GUIWeapon> _allWeapons;
    std::map<TankType, std::vector<WeaponInfo>> _weaponSets;
    std::vector<WeaponType> _typeOnlyInGameForThisGame;
};

}
