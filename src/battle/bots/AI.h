#pragma once

#include "battle/AchivementInfo.h"
#include "battle/bots/AIAgent.h"
#include "battle/bots/AISettings.h"
#include "battle/bots/AIState.h"
#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

#include <optional>

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(LevelState)
DECLARE_ENUM(MovingState)
class BonusBox;
class Level;
class Mine;
class Tank;
class WeaponGeneral;

/// Plays a tank: once in each turn of its team it drives, aims and fires. All that it decides is drawn from
/// the match's random source, and the number and order of these draws are part of the rules. AIAim works out
/// the shot, AIWeapons chooses with what.
class AI : public Component {
    FIELDS(AI, Component, currentAISettings)

public:
    AISettings currentAISettings;
    bool IsMustMiss = false;   ///< From now on it misses the player.
    bool AiDisabled = false;   ///< It fires into the ground before it.
    bool IsEnemyLeft = false;  ///< Of it, when it last aimed.

    void SetAISettings(const AISettings& settings = AISettings::GetDefaultSettings(AIType::Default)) {
        currentAISettings = settings;
    }

    /// What the match may load into its tank.
    std::vector<WeaponBarInfo> AvailableWeapons() const;

    void Activate();  ///< Its turn begins.
    void Deactivate();
    bool IsActive() const { return _isActive; }
    AIState GetState() const { return _agent ? _agent->GetCurrentState() : AIState::None; }
    int GetCurrentRound() const { return _currentRound; }  ///< The number of its turn.

    /// Seconds until it brakes.
    float GetMoveTimer() const { return _moveTimer; }
    void SetMoveTimer(float seconds) { _moveTimer = seconds; }

    /// From a mine that is too near it brakes at once, and drives away from it in its next turn.
    void GetNearestMine();
    Ref<Mine> NearestMine;

    void OnCreate() override;
    void OnEnable() override;
    void OnStep() override;

protected:
    using Agent = AIAgent<AI, AIState>;

    /// The ways between its states; called once.
    virtual Agent::Transitions GetTransitions();
    virtual void FindBonus();  ///< Decides whether to drive.

    // Whether a way is open.
    bool CanPrepare() const;
    bool CanMove() const { return _isActive && _isMoveStateAvailable; }
    bool CanAim() const { return _isActive && !_isMoveStateAvailable; }
    bool MustBrake() const { return _isBrakeAI; }
    bool GoesOn() const { return _isMoveStateAvailable; }
    bool IsAtRest() const;
    bool CanShoot() const;
    bool IsDone() const { return !_isActive; }

    Tank& GetTank() const;
    Level& GetLevel() const;
    LevelState GetCheckingState() const;  ///< In which it may act.
    Vec3 GetEnemyPosition() const;        ///< Each look picks one of the living enemies anew.
    WeaponGeneral* GetCurrentWeapon() const;
    float GetTimeBudget() const;  ///< Seconds of driving that it reckons its fuel to be worth.
    void Shoot();
    void BeginDrive(MovingState direction, float seconds);

    bool _isActive = false;
    bool _isMoveStateAvailable = false;  // It wants to drive now.
    bool _isMoveStateEnd = false;        // The tank has come to rest.
    bool _isBrakeAI = false;             // It shall stop.
    bool _isStopImmediate = false;       // For good.
    bool _isAdjustment = false;          // This drive is only a correction.

private:
    /// How likely it drives in some situation, and for which share of its time.
    struct MoveChance {
        float probabilityPercent;
        float minTime;
        float maxTime;
    };

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnApplyHit(const AchivementInfo& hit);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
    void TankEngine_OnMovingStateChanged(Tank& tank, MovingState state);

    Task<> BeginTurn();
    void ForgetLastTurn();
    Task<> Targeting(bool hasMoved);
    void DrawEmoji(LevelState previous);

    void SetMovingState();
    void CheckDrive();
    const BonusBox* GetNearestBox() const;
    void CalculateMovingParametres(float timeBudget);
    std::optional<MoveChance> ChooseMoveChance() const;
    void Brake();
    void AdjustPositionOnBrake();
    float GetBordersOffset() const;
    int GetCurrentHealthPoints() const;
    int Draw(int max) const;

    std::optional<Agent> _agent;
    MovingState _movingState{};               // The direction of this turn.
    std::optional<int> _currentHealthPoints;  // When its last turn began.
    int _currentRound = 0;
    float _moveTimer = 0;
    float _adjustMoveTimer = 0;
    bool _isEmojiActive = false;
    bool _isWasDamaged = false;
    bool _isFirstMovingEntry = false;
};

}
