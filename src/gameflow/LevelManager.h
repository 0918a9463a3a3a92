#pragma once

#include "battle/TournamentInfo.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "online/AccountInfoWeapon.h"
#include "progress/WeaponBarInfo.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelType)
DECLARE_ENUM(ResultScreenType)
DECLARE_ENUM(TankType)
class Level;
class LevelSetup;
class Tank;

/// Creates the match that the player has chosen in the menus, and destroys it when it is over.
class LevelManager : public SingletonComponent<LevelManager> {
    FIELDS(LevelManager, SingletonComponent<LevelManager>, levelTemplates, garageBackgroundTemplate,
           tournamentInfo)

public:
    inline static Event<> OnRestartLevel;  ///< Raised when a match begins.

    static constexpr const char* CURRENT_TANK_TYPE_KEY = "current_tank_type";

    std::vector<Template<Level>> levelTemplates;  ///< The templates of matches, one for each LevelType.
    Template<SceneObject> garageBackgroundTemplate;
    std::vector<TournamentInfo> tournamentInfo;

    // The running or next match, as the player has chosen it in the menus.
    LevelType currentLevelType{};
    TankType currentSessionTankTypeLeftPlayer{};
    TankType currentSessionTankTypeRightPlayer{};
    std::vector<WeaponBarInfo> currentSessionWeaponLeftPlayer;
    std::vector<WeaponBarInfo> currentSessionWeaponRightPlayer;
    Template<LevelSetup> levelSetup;  ///< Settings of the level, if the match belongs to the story.
    bool IsRandomStoryLevel = false;
    TournamentInfo CurrentChoosedTournament;

    TankType GarageSelectedTankType{};  ///< The tank that the garage shows.

    /// The player's tank in the latest match outside the story, or the winner's if two players shared the
    /// device. At first, the first tank of the catalogue. VXWrapper has the one selected for the next match.
    TankType GetCurrentTankType() const;
    void SetCurrentTankType(TankType type);

    // The kind and the result of the latest match. The result is None if the player has left it.
    LevelType LastLevelType{};
    ResultScreenType LastLevelResultType{};

    void CreateLevel();
    Level* GetLevel() const;  ///< Returns the match, or null between matches.

    Tank* GetShownTank() const;  ///< The tank whose weapons, fuel and aim are shown, or null.

    /// Starts the first match of a new player. After a defeat, starts it again.
    void StartTutorial();

    const TournamentInfo& GetTournament(int number) const;  ///< The first one if none has this number.

    /// Ends the pause after a victory in this tournament, also for the tanks that have won it.
    void ResetTournaments(int number);

    // The player's weapons. They are read when a match first needs them, and kept until it is over. While a
    // developer's own list is switched on, all these functions use that list instead.
    const std::vector<AccountInfoWeapon>& GetWeaponInfos();
    void SetWeaponInfos(std::vector<AccountInfoWeapon> weapons);
    std::vector<WeaponType> GetWeaponTypes();
    int GetLevelWeaponByType(WeaponType type);  ///< -1 if the player doesn't have it.
    void FillWeaponTypesArray(const std::vector<AccountInfoWeapon>& weapons) { SetWeaponInfos(weapons); }

    /// Returns the developer's list, or null while it is switched off. Not set in the players' version.
    inline static std::function<std::vector<AccountInfoWeapon>*()> FindDebugWeapons;

    int GetGeneralWaveCountInTournament() const;  ///< The number of waves in the chosen tournament.
    int GetCurrentWaveNumber() const;             ///< From 1 on. 0 in matches without waves.

    // The garage behind the menu. Showing it also destroys the match and forgets its weapons.
    void ShowBackground();
    void HideBackground();
    SceneObject* GetGarageBackground();  ///< Creates it if necessary.

    bool Is1x1State() const;  ///< Whether each team has one tank.
    bool IsTargetingStateForPlayerTank() const;

    /// Whether each player's weapons are shown as flying cards before the first turn.
    bool ShouldViewWeaponIconSequence() const;

    void OnEnable() override;
    void OnDestroy() override;

private:
    void GameManager_OnGameStateChanged(GameState previous, GameState current);
    void DestroyLevel();

    Ref<Level> _level;
    bool _isLevelLeaving = false;  // If true, the match is destroyed at the end of the frame.
    Ref<SceneObject> _garageBackground;
    std::vector<AccountInfoWeapon> _weaponInfos;
};

}
