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

/// A match, from the first look at the ground to the result. It holds the ground, the tanks and all that
/// flies or lies there, and tells everybody what happens.
///
/// Level decides what comes next. The classes in battle/match/ do the work of each part, such as shots or
/// reports, and own its data. A kind of match overrides what it does otherwise.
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
    // How a new tank aims, and what share of its health it has when it comes back.
    static constexpr float DEFAULT_VELOCITY_RATIO = 0.5;
    static constexpr float DEFAULT_ANGLE_LEFT_TEAM = 45;
    static constexpr float DEFAULT_ANGLE_RIGHT_TEAM = 135;
    static constexpr float TANK_REANIMATE_PERCENT = 0.3;

    // The player's data on a battle that has begun; see SendLevelFinishEvent.
    static constexpr const char* GAME_IN_PROGRESS = "GAME_IN_PROGRESS";
    static constexpr const char* GAME_MODE = "GAME_MODE";
    static constexpr const char* GAME_LOCATION = "GAME_LOCATION";
    static constexpr const char* BATTLE_ID = "BATTLE_ID";

    // What others hear of.
    inline static Event<LevelState, LevelState> OnLevelStateChanged;  ///< New, old; see SetCurrentLevelState.
    inline static Event<int> OnRoundChanged;
    inline static Event<float> OnTimerChanged;
    inline static Event<> OnPlayerFire;
    inline static Event<const AchivementInfo&> OnApplyHit;
    inline static Event<const DamageInfo&> OnExplode;
    inline static Event<Tank&> OnTankCreate;
    inline static Event<Tank&> OnTankIsFlyAfterExplode;  ///< A blast throws it.
    inline static Event<Tank&> OnTankDeathEvent;
    inline static Event<> OnApplyHitBeforeTargeting;
    inline static Event<> OnReanimateTank;
    inline static Event<> OnRightTeamShow;  ///< The camera looks at a team before the first turn.
    inline static Event<> OnLeftTeamShow;

    // The turn.
    bool isTimerEnable = true;
    float timerDuration = 30;     ///< Seconds to aim.
    float windLeftBorder = 0;     ///< Each turn has a wind between these, in units per second. A Breeze in
    float windRightBorder = 0;    ///< the background shows it.
    int numberOfFuelUpdate = 30;  ///< In so many steps the player's fuel comes back,
    float fuelInreaseTime = 0.5;  ///< and in so many seconds.
    float gasTankVolumeIncreasePercent = 30;

    // The ground and the teams. Of the two lists only the lengths count: the menus choose the tanks.
    Vec3 terrainLocalPosition = {-47, -19, 250};
    std::vector<TankType> firstTeamTanksTypeTemplate;
    std::vector<TankType> secondTeamTanksTypeTemplate;
    std::vector<std::string> placeholderTankNicknames;
    float tankXInterval = 1500;  ///< Of a new tank from its border, and from the one before it.
    float tankYPositon = 5000;
    float tankZPositon = 210;

    // Seconds to look at something before the match goes on.
    float startTankReviewSlideDuration = 1;
    float tankDeathViewDelay = 1;
    float saveMeViewDelay = 1;  ///< Then comes the offer to go on.
    float effectViewDelay = 0.5;
    float showFinishDelay = 7;

    Template<GUIDamageInfoOverTankController> damageInfoOverTankControllerTemplate;
    Template<PositiveFeedback> positiveFeedbackTemplate;

    // How fast time passes. Projectiles have their own pace.
    float weaponTimeScale = 1.3;
    bool isNeedChangeTimeScale = false;
    float defaultTimeScale = 1;
    float accelerationTimeScale = 2;  ///< During a shot.

    // How well bots aim; the ATL values hold for a tank in rage.
    std::vector<AIRoundParameters> aiParameters;
    std::vector<WeaponType> disabledForAIWeapons;
    float aiPositionError = 2500;
    float aiATLPositionError = 1500;
    float aiAngleError = 5;
    float aiATLAngleError = 5;
    float minPlayerHPBeforeAINotMiss = 0.3;
    float minAICurrencyWhenMustMiss = 0.4;
    float GetAiPositionError() const;  ///< Units for one unit of error.
    float GetAiAngleError() const;     ///< Degrees for one unit of error.

    int tankReanimateGemsCount = 10;

    // What is there at the moment.
    std::vector<Ref<Grave>> graves;
    std::vector<Ref<EffectOnTerrain>> weaponsOnTerrain;
    float windVelocity = 0;
    int CounterID = 0;  ///< The number of the next thing that lies on the ground.

    // With these both devices of an online match draw the same numbers.
    std::vector<int> RandomSeeds;
    int LastRandomSeed = 0;

    bool cameraFollow = false;  ///< The camera goes with what flies.
    ResultScreenType resultType{};

    /// Projectiles in flight. New ones go into GetWeaponsAddQueue, and fly from the next step on.
    const std::vector<Ref<WeaponGeneral>>& GetWeapons() const { return _shot.weapons; }
    std::vector<Ref<WeaponGeneral>>& GetWeaponsAddQueue() { return _shot.weaponsAddQueue; }

    // The state. During OnLevelStateChanged and all that a new state sets off, the old one can still be read,
    // and whoever writes another one then is overruled: do that a frame later. While a side has nobody left,
    // states pass in silence.
    virtual LevelState GetCurrentLevelState() const { return _state; }
    virtual void SetCurrentLevelState(LevelState state);
    virtual int GetRoundNumber() const { return _roundNumber; }
    virtual void SetRoundNumber(int number);
    bool IsTargeting() const;
    bool IsShooting() const;
    bool IsMyShoot() const;  ///< The player's shot flies.

    // The turn.
    virtual void EnableTargeting();  ///< Gives the turn to the other team.

    /// Prepares a team for its turn: calls UpdateCurrentTank and TakeWeapon, and draws the wind.
    virtual void ChangeOnTargetState(const Team& team, LevelState state);
    virtual void UpdateCurrentTank(const Team& team);
    virtual void TakeWeapon(const Team& team) { _turn.TakeWeapon(team); }
    virtual void ResetTargetingOnTanks();
    virtual bool IsTimerActive() const { return _isTimerActive; }
    virtual void SetTimerActive(bool isActive);
    virtual void UpdateTimer(float deltaTime);
    virtual void ForcedTargeting();                           ///< The time is over: the team has to be ready,
    virtual void ForcedShoot();                               ///< and the turn passes without a shot.
    float GetCurrentTimerTime() const { return _timerTime; }  ///< Seconds of the present turn.
    void SetCurrentTimerTime(float seconds);
    void OnDragWeapon(float dragRatio, float angle);
    void AIShoot(Tank& tank, float speed, float angle) { _shot.AIShoot(tank, speed, angle, windVelocity); }
    virtual void Fire();
    virtual void MultiplayerFire(Tank&) {}
    virtual void OnDownTap();  ///< The player touches the screen while something flies.

    // Hits. Weapons and what lies on the ground describe them; the match deals them.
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

    /// Plays the sound of a damage number. It gets higher with each number of the same shot.
    void PlayBell() { _hits.PlayBell(); }

    // Deaths and the end.
    virtual void OnTankDeath(Tank& tank);

    /// Whether the player can revive this tank for gems or a video.
    virtual bool CanOfferRevive(const Tank& tank) const;

    /// Placement of the video for which the player can revive the tank, or an empty text if there is none.
    virtual std::string GetReviveVideo() const;
    virtual void ShowPostDeathPopup();
    bool IsCalledPostDeathPopup() const { return _reviveOffer.WasMade(); }  ///< In this match.
    ReviveType GetReviveType() const { return _reviveOffer.GetReviveType(); }
    bool GetWasRevived() const { return GetReviveType() != ReviveType::None; }
    virtual void TankDeathFinish(Tank& tank);
    void ForceTankDeath(Tank& tank);
    void ReanimateTank(Tank& tank);

    /// If a team has no living tank left, ends the match after this delay in seconds.
    virtual void CheckOnLevelEnd(float delay);
    virtual void FinishActions();

    /// Of a tournament, from 1 on; 0 in all other matches.
    virtual int GetCurrentWave() const { return 0; }

    // The preparation.
    virtual void FillListTankTypes() { _preparation.FillListTankTypes(); }
    virtual void SetAvailableWeapons(Tank& tank, bool isRight, const std::vector<WeaponBarInfo>& weapons);
    virtual AI& AddAi(Tank& tank);
    virtual void LastPrepare();  ///< All are there: the camera can look at them.
    virtual Task<> ReviewTanks() { return _preparation.ReviewTanks(); }
    Tank& CreateTank(const Tank& tankTemplate, const std::string& driverId, bool isSecondTeam,
                     float xSpawnPos, bool shouldAddAi) {
        return _preparation.CreateTank(tankTemplate, driverId, isSecondTeam, xSpawnPos, shouldAddAi);
    }

    /// Where the row of a team's tanks begins. It leads towards the middle of the ground.
    float GetTankPosition(bool isLeftTank) const { return _preparation.GetTankPosition(isLeftTank); }

    /// Whether the match begins a session. If so, bots miss on purpose.
    bool IsFirstMatchBySession() const { return _turn.IsFirstMatchBySession(); }

    // Reports.
    const MatchReports& GetReports() const { return _reports; }
    virtual std::string GetBattleId() const { return _reports.GetBattleId(); }
    virtual void SendLevelStartEvent() { _reports.SendLevelStartEvent(); }
    virtual void SendUseReviveEvent(bool withGems);
    virtual void SendCloseReviveEvent();

    /// Describes the match as if it ended now.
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
    SharingDamageInfo* GetMultiplayerDamageInfo() const;  ///< Who has hurt whom in this round.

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
    /// What a new state sets off.
    virtual void ChangeLevelStateOldNew(LevelState previous, LevelState state);

    /// A side that had nobody left has somebody again: what passed in silence meanwhile happens now.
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
    void GameScreen_OnEmojiButtonPressed(EmojiAnimationType type, const std::string& driverId);

    LevelState _state{};
    bool _isStateHeard = true;  // It has not passed in silence.
    int _roundNumber = 0;
    bool _isTimerActive = false;
    float _timerTime = 0;
    bool _hasFocus = true;
    std::set<Ref<Tank>> _deadTanks;
    Ref<GUIDamageInfoOverTankController> _damageInfoOverTankController;
    Ref<PositiveFeedback> _positiveFeedback;
};

}
