#pragma once

#include "battle/bots/AIRoundParameters.h"
#include "battle/LevelTeams.h"
#include "battle/match/MatchHits.h"
#include "battle/match/MatchOverlays.h"
#include "battle/match/MatchPreparation.h"
#include "battle/match/MatchReports.h"
#include "battle/match/MatchShot.h"
#include "battle/match/MatchTurn.h"
#include "battle/match/ReviveOffer.h"
#include "engine/core/Enum.h"

#include <set>

namespace GameFlow {

DECLARE_ENUM(BonusType)
DECLARE_ENUM(EmojiAnimationType)
DECLARE_ENUM(ResultScreenType)
DECLARE_ENUM(WeaponType)
class AI;
class EffectOnTerrain;
class GUIDamageInfoOverTankController;
class PositiveFeedback;
class SharingDamageInfo;
class WeaponBarInfo;
struct AchivementInfo;

/// A match: holds the tanks, and everything that flies or lies on the ground. Its events tell other classes
/// what happens.
///
/// A match begins with the state Prepare. Each turn has the states BonusTime (crates fall),
/// FirstTeamTargeting (the team aims), FirstTeamShoot (its projectiles fly) and EffectDelay, and likewise for
/// the second team. PreFinish and Finish end the match. ChangeLevelStateOldNew does what a new state
/// requires. OnStep moves the projectiles and the camera.
///
/// Level decides what comes next. The classes in battle/match/ do the work of each part, such as shots or
/// reports, and own its data. Subclasses override what their kind of match does differently.
class Level : public LevelTeams {
    FIELDS(Level, LevelTeams, isTimerEnable, timerDuration, terrainLocalPosition, windLeftBorder,
           windRightBorder, startTankReviewSlideDuration, showFinishDelay, effectViewDelay, saveMeViewDelay,
           tankDeathViewDelay, firstTeamTanksTypeTemplate, secondTeamTanksTypeTemplate,
           placeholderTankNicknames, gasTankVolumeIncreasePercent, disabledForAIWeapons,
           damageInfoOverTankControllerTemplate, positiveFeedbackTemplate, isNeedChangeTimeScale,
           weaponTimeScale, defaultTimeScale, accelerationTimeScale, aiPositionError, aiATLPositionError,
           aiAngleError, aiATLAngleError, minPlayerHPBeforeAINotMiss, minAICurrencyWhenMustMiss, aiParameters,
           tankReanimateGemsCount, numberOfFuelUpdate, fuelInreaseTime, tankXInterval, tankYPositon,
           tankZPositon)

public:
    // New tanks aim with this power, and at these angles in degrees.
    static constexpr float DEFAULT_VELOCITY_RATIO = 0.5;
    static constexpr float DEFAULT_ANGLE_LEFT_TEAM = 45;
    static constexpr float DEFAULT_ANGLE_RIGHT_TEAM = 135;
    /// A revived tank has this share of its full health.
    static constexpr float TANK_REANIMATE_PERCENT = 0.3;

    // Keys for saved data about a battle that has begun; see SendLevelFinishEvent.
    static constexpr const char* GAME_IN_PROGRESS = "GAME_IN_PROGRESS";
    static constexpr const char* GAME_MODE = "GAME_MODE";
    static constexpr const char* GAME_LOCATION = "GAME_LOCATION";
    static constexpr const char* BATTLE_ID = "BATTLE_ID";

    inline static Event<LevelState, LevelState> OnLevelStateChanged;  ///< Passes the new and the old state.
    inline static Event<int> OnRoundChanged;                          ///< Passes the number of the new turn.
    inline static Event<float> OnTimerChanged;                        ///< Passes GetCurrentTimerTime().
    inline static Event<> OnPlayerFire;
    inline static Event<const AchivementInfo&> OnApplyHit;
    inline static Event<const DamageInfo&> OnExplode;
    inline static Event<Tank&> OnTankCreate;
    inline static Event<Tank&> OnTankIsFlyAfterExplode;
    inline static Event<Tank&> OnTankDeathEvent;
    inline static Event<> OnApplyHitBeforeTargeting;  ///< Nothing listens to it.
    inline static Event<> OnReanimateTank;
    // Raised when the camera shows a team before the first turn.
    inline static Event<> OnRightTeamShow;
    inline static Event<> OnLeftTeamShow;

    // The duration, the wind and the fuel of a turn.
    bool isTimerEnable = true;
    float timerDuration = 30;  ///< Seconds that a player has to aim.
    /// Each turn has a random wind from windLeftBorder to windRightBorder, in units a second.
    float windLeftBorder = 0;
    float windRightBorder = 0;
    int numberOfFuelUpdate = 30;              ///< The player's fuel is refilled in this many small steps.
    float fuelInreaseTime = 0.5;              ///< Seconds for all these steps.
    float gasTankVolumeIncreasePercent = 30;  ///< Has no effect: each turn refills all fuel.

    // The ground and the teams. Only the lengths of the two lists of tank types matter: the menus choose the
    // tanks.
    Vec3 terrainLocalPosition = {-47, -19, 250};  ///< The left end of the surface.
    std::vector<TankType> firstTeamTanksTypeTemplate;
    std::vector<TankType> secondTeamTanksTypeTemplate;
    std::vector<std::string> placeholderTankNicknames;
    /// Distance from the border to the first tank on that side, and from each tank to the next one.
    float tankXInterval = 1500;
    float tankYPositon = 5000;  ///< The height from which the tanks fall in.
    float tankZPositon = 210;

    // Seconds for which the match waits, so that the player can see what has happened.
    float startTankReviewSlideDuration = 1;
    float tankDeathViewDelay = 1;
    float saveMeViewDelay = 1;  ///< From the death of the player's tank to the offer to revive it.
    float effectViewDelay = 0.5;
    float showFinishDelay = 7;

    Template<GUIDamageInfoOverTankController> damageInfoOverTankControllerTemplate;
    Template<PositiveFeedback> positiveFeedbackTemplate;

    // The speed of the match. If isNeedChangeTimeScale is true, it is accelerationTimeScale during a shot,
    // and defaultTimeScale otherwise. Projectiles always fly weaponTimeScale times as fast as the rest.
    float weaponTimeScale = 1.3;
    bool isNeedChangeTimeScale = false;
    float defaultTimeScale = 1;
    float accelerationTimeScale = 2;

    // How well bots aim, except in the story. The ATL values hold while the player's tank has little health.
    std::vector<AIRoundParameters> aiParameters;
    std::vector<WeaponType> disabledForAIWeapons;
    float aiPositionError = 2500;
    float aiATLPositionError = 1500;
    float aiAngleError = 5;
    float aiATLAngleError = 5;
    /// New players' opponents miss on purpose once the player's tank has at most this share of its full
    /// health, or less health than they have.
    float minPlayerHPBeforeAINotMiss = 0.3;
    float minAICurrencyWhenMustMiss = 0.4;  ///< The smallest error of a bot that misses on purpose.
    // How far a bot misses if its error is 1: in units of the scene, or in degrees for shots that fly
    // straight.
    float GetAiPositionError() const;
    float GetAiAngleError() const;

    int tankReanimateGemsCount = 10;

    // The tombstones and patches on the ground, and the wind.
    std::vector<Ref<Grave>> graves;
    std::vector<Ref<EffectOnTerrain>> weaponsOnTerrain;
    float windVelocity = 0;
    int CounterID = 0;  ///< The number of the next patch.

    // Seeds with which both devices of an online match draw the same random numbers.
    std::vector<int> RandomSeeds;
    int LastRandomSeed = 0;

    bool cameraFollow = false;  ///< Whether the camera follows the projectiles.
    ResultScreenType resultType{};

    /// Projectiles in flight. Those in GetWeaponsAddQueue fly from the next physics step on.
    const std::vector<Ref<WeaponGeneral>>& GetWeapons() const { return _shot.weapons; }
    std::vector<Ref<WeaponGeneral>>& GetWeaponsAddQueue() { return _shot.weaponsAddQueue; }

    // The state of the match. Don't change the state in a handler of OnLevelStateChanged: the change would be
    // lost, because GetCurrentLevelState still returns the old state there. While a team has no living tank,
    // most new states raise no event and do nothing.
    virtual LevelState GetCurrentLevelState() const { return _state; }
    virtual void SetCurrentLevelState(LevelState state);
    virtual int GetRoundNumber() const { return _roundNumber; }
    virtual void SetRoundNumber(int number);
    bool IsTargeting() const;
    bool IsShooting() const;
    bool IsMyShoot() const;  ///< Whether a shot of the player's team is flying.
    bool IsPlayerAiming() const { return IsTargeting() && IsPlayerTankShoot(); }

    // The course of a turn.
    virtual void EnableTargeting();  ///< Gives the turn to the other team.

    /// Prepares a team for its turn: calls UpdateCurrentTank and TakeWeapon, and chooses a random wind.
    /// Ignores the state.
    virtual void ChangeOnTargetState(const Team& team, LevelState state);
    virtual void UpdateCurrentTank(const Team& team);
    virtual void TakeWeapon(const Team& team) { _turn.TakeWeapon(team); }
    virtual void ResetTargetingOnTanks();  ///< Has no effect: nothing reads IsTargetingNow.
    virtual bool IsTimerActive() const { return _isTimerActive; }
    virtual void SetTimerActive(bool isActive);  ///< Stopping the timer also sets it to 0.
    virtual void UpdateTimer(float deltaTime);
    // Called when the time to aim is over: the first one marks all tanks of the team as ready to fire, and
    // the second one gives the turn to the other team without a shot.
    virtual void ForcedTargeting();
    virtual void ForcedShoot();
    /// Seconds for which the current team has been aiming. 0 during a shot.
    float GetCurrentTimerTime() const { return _timerTime; }
    void SetCurrentTimerTime(float seconds);
    void OnDragWeapon(float dragRatio, float angle);
    void AIShoot(Tank& tank, float speed, float angle) { _shot.AIShoot(tank, speed, angle, windVelocity); }
    virtual void Fire();
    virtual void MultiplayerFire(Tank&) {}
    /// Called when the player taps the screen. Starts the action of projectiles that wait for a tap.
    virtual void OnDownTap();

    // Hits. ApplyHitBeforeTargeting waits until the camera shows the team whose turn begins.
    void ApplyHit(Tank& tank, const DamageInfo& hit, const HitCause& cause = {}) {
        _hits.Apply(tank, hit, cause);
    }
    void ApplyHitBeforeTargeting(Tank& tank, const DamageInfo& hit, const HitCause& cause) {
        _hits.ApplyLater(tank, hit, cause);
    }
    virtual void Explode(const DamageInfo& explosion, const HitCause& cause = {});
    virtual void ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause) {
        _hits.ExplodeOnTeam(team, explosion, cause);
    }
    virtual void Freeze(const DamageInfo& explosion, FreezeType type);
    void RepairHealth(Tank& tank, const DamageInfo& repair);

    /// Plays the sound of a damage number. The sound gets higher with each number of the same shot.
    void PlayBell() { _hits.PlayBell(); }

    // Death, revival and the end of the match.
    virtual void OnTankDeath(Tank& tank);

    /// Whether the player can revive this tank for gems or a video.
    virtual bool CanOfferRevive(const Tank& tank) const;

    /// The advertising placement of the video that revives the tank. Empty if there is none.
    virtual std::string GetReviveVideo() const;
    virtual void ShowPostDeathPopup();
    /// Whether the player was offered to revive the tank in this match.
    bool IsCalledPostDeathPopup() const { return _reviveOffer.WasMade(); }
    ReviveType GetReviveType() const { return _reviveOffer.GetReviveType(); }
    bool GetWasRevived() const { return GetReviveType() != ReviveType::None; }
    virtual void TankDeathFinish(Tank& tank);
    void ForceTankDeath(Tank& tank);
    void ReanimateTank(Tank& tank);

    /// If a team has no living tank left, ends the match after this delay in seconds.
    virtual void CheckOnLevelEnd(float delay);
    virtual void FinishActions();

    virtual int GetCurrentWave() const { return 0; }  ///< From 1 on in a tournament.

    // Preparing the match.
    virtual void FillListTankTypes() { _preparation.FillListTankTypes(); }
    virtual void SetAvailableWeapons(Tank& tank, bool isRight, const std::vector<WeaponBarInfo>& weapons);
    virtual AI& AddAi(Tank& tank);
    /// Shows the ground and the teams, and then starts the first turn. Called when all tanks exist.
    virtual void LastPrepare();
    virtual Task<> ReviewTanks() { return _preparation.ReviewTanks(); }
    Tank& CreateTank(const Tank& tankTemplate, const std::string& driverId, bool isSecondTeam,
                     float xSpawnPos, bool shouldAddAi) {
        return _preparation.CreateTank(tankTemplate, driverId, isSecondTeam, xSpawnPos, shouldAddAi);
    }

    /// The x position at which the row of a team begins, with tankXInterval before each tank.
    float GetTankPosition(bool isLeftTank) const { return _preparation.GetTankPosition(isLeftTank); }

    /// Whether all bots except those of the story miss on purpose in this match. At most once an hour.
    bool IsFirstMatchBySession() const { return _turn.IsFirstMatchBySession(); }

    // Analytics reports.
    const MatchReports& GetReports() const { return _reports; }
    virtual std::string GetBattleId() const { return _reports.GetBattleId(); }
    virtual void SendLevelStartEvent() { _reports.SendLevelStartEvent(); }
    virtual void SendUseReviveEvent(bool withGems);
    virtual void SendCloseReviveEvent();

    /// Returns the analytics report about the match, as if the match ended now.
    virtual BattleFinish GetBattleFinish(const std::string& finishReason) const {
        return _reports.GetBattleFinish(finishReason);
    }

    /// Reports the end of a battle that has begun. Further calls do nothing. Call it on each way out of a
    /// match, and when the game starts after it was closed during a match.
    static void SendLevelFinishEvent(const BattleFinish& finish) {
        MatchReports::SendLevelFinishEvent(finish);
    }

    // Null while there is no battle window.
    PositiveFeedback* GetCurrentPositiveFeedback();
    SharingDamageInfo* GetMultiplayerDamageInfo() const;  ///< The table of the damage in the previous turn.

    float GetCurrentTimeScale() const { return Time::GetScale(); }
    void SetCurrentTimeScale(float scale) const;
    virtual bool IsBannerAvaliable() const { return true; }
    void ShowBanner() const;

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnStep() override;
    void OnFrame() override;
    void OnAfterFrame() override;
    void OnDisable() override;

protected:
    /// Does what a new state of the match requires. Called before OnLevelStateChanged.
    virtual void ChangeLevelStateOldNew(LevelState previous, LevelState state);

    /// Continues the match when a team without living tanks has got new ones.
    void GoOn(const Team& newcomers);

    /// Ends the match with this result after a delay in seconds.
    void Decide(ResultScreenType result, float delay);

    MatchPreparation _preparation{*this};
    MatchReports _reports{*this};
    MatchTurn _turn{*this};
    MatchShot _shot{*this};
    MatchHits _hits{*this, _reports};
    ReviveOffer _reviveOffer{*this};
    MatchOverlays _overlays{*this};

private:
    void Prepare();
    Task<> Open();
    void BeginTurn(LevelState state);
    void TeamShot();
    void EndShot();
    void Finish();
    bool IsTeamReadyToFire() const;
    void SetResult(ResultScreenType result);
    ResultScreenType GetResultType() const;
    ResultScreenType GetResultTypeForOneVSOneLevel() const;
    Tank* GetTankInFocus() const;

    void BonusManager_OnAllBoxDropped();
    void BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>& weapons,
                                  BonusType type);
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float health);
    void GameManager_OnGameFocus(bool hasFocus);
    void FinishInBackground(bool isPaused);
    void GameScreen_OnEmojiButtonPressed(EmojiAnimationType type, const std::string& driverId);

    LevelState _state{};
    bool _isStateHeard = true;  // Whether the current state has raised OnLevelStateChanged.
    int _roundNumber = 0;
    bool _isTimerActive = false;
    float _timerTime = 0;
    bool _hasFocus = true;
    std::set<Ref<Tank>> _deadTanks;
    Ref<GUIDamageInfoOverTankController> _damageInfoOverTankController;
    Ref<PositiveFeedback> _positiveFeedback;
};

}
