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

/// Makes the match that the player has chosen in the menus, and takes it away when it is over.
class LevelManager : public SingletonComponent<LevelManager> {
    FIELDS(LevelManager, SingletonComponent<LevelManager>, levelTemplates, garageBackgroundTemplate,
           tournamentInfo)

public:
    inline static Event<> OnRestartLevel;  ///< There is a new match.

    static constexpr const char* CURRENT_TANK_TYPE_KEY = "current_tank_type";

    std::vector<Template<Level>> levelTemplates;  ///< One for each kind of match.
    Template<SceneObject> garageBackgroundTemplate;
    std::vector<TournamentInfo> tournamentInfo;

    // The coming match, as the menus have chosen it.
    LevelType currentLevelType{};
    TankType currentSessionTankTypeLeftPlayer{};
    TankType currentSessionTankTypeRightPlayer{};
    std::vector<WeaponBarInfo> currentSessionWeaponLeftPlayer;
    std::vector<WeaponBarInfo> currentSessionWeaponRightPlayer;
    Template<LevelSetup> levelSetup;  ///< Of the story.
    bool IsRandomStoryLevel = false;
    TournamentInfo CurrentChoosedTournament;

    TankType GarageSelectedTankType{};  ///< What the player looks at in the garage.

    /// The tank that the player has chosen; the first one of the catalogue to begin with.
    TankType GetCurrentTankType() const;
    void SetCurrentTankType(TankType type);

    // The last one.
    LevelType LastLevelType{};
    ResultScreenType LastLevelResultType{};

    void CreateLevel();
    Level* GetLevel() const;  ///< Null between matches.

    /// The tank whose weapons, fuel and aim the player sees, if there is one.
    Tank* GetShownTank() const;

    /// Begins the first match of a new player, or begins it anew when it was lost.
    void StartTutorial();

    /// The first one if there is none with that number.
    const TournamentInfo& GetTournament(int number) const;

    /// Lets the player enter a tournament again without waiting.
    void ResetTournaments(int number);

    // The weapons that the player has opened, as they were when the match asked for them first. While a
    // developer has switched on a list of his own, all of these read and write that list.
    const std::vector<AccountInfoWeapon>& GetWeaponInfos();
    void SetWeaponInfos(std::vector<AccountInfoWeapon> weapons);
    std::vector<WeaponType> GetWeaponTypes();
    int GetLevelWeaponByType(WeaponType type);  ///< -1 if the player does not have it.
    void FillWeaponTypesArray(const std::vector<AccountInfoWeapon>& weapons) { SetWeaponInfos(weapons); }

    /// Gives the developer's list, or null while it is off. Empty for players.
    inline static std::function<std::vector<AccountInfoWeapon>*()> FindDebugWeapons;

    // Waves of opponents in a tournament.
    int GetGeneralWaveCountInTournament() const;
    int GetCurrentWaveNumber() const;  ///< 0 in all other matches.

    // The garage behind the menu. It comes when the match goes, and the other way round.
    void ShowBackground();
    void HideBackground();
    SceneObject* GetGarageBackground();  ///< Makes it if necessary.

    bool Is1x1State() const;  ///< One tank on each side.
    bool IsTargetingStateForPlayerTank() const;

    /// Whether weapon cards fly around before the first turn.
    bool ShouldViewWeaponIconSequence() const;

    void OnEnable() override;
    void OnDestroy() override;

private:
    void GameManager_OnGameStateChanged(GameState previous, GameState current);
    void DestroyLevel();

    Ref<Level> _level;
    bool _isLevelLeaving = false;  // It is gone at the end of the frame.
    Ref<SceneObject> _garageBackground;
    std::vector<AccountInfoWeapon> _weaponInfos;
};

}
