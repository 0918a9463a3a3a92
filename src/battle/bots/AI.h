#pragma once

#include "battle/AchivementInfo.h"
#include "battle/bots/AIAgent.h"
#include "battle/bots/AISettings.h"
#include "battle/LevelState.h"
#include "battle/tanks/MovingState.h"
#include "foundation/GameFlow.h"
#include "gameflow/GameState.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

class Level;
class Tank;
class WeaponGeneral;

/// Plays a tank: once in each turn of its team it drives, aims and fires. All that it decides is drawn from
/// the match's random source, and the number and order of these draws are part of the rules. AIAim works out
/// the shot.
class AI : public Component {
    FIELDS(AI, Component, currentAISettings)

public:
    AISettings currentAISettings;
    bool IsMustMiss = false;  ///< From now on it misses the player.
    bool AiDisabled = false;  ///< It fires into the ground before it.

    /// What the match may load into its tank: only what flies straight if an enemy is in its line of fire,
    /// and only what flies in an arc otherwise.
    std::vector<WeaponBarInfo> AvailableWeapons();

    void Activate();     ///< Its turn begins.
    void StopDriving();  ///< At the next step.
    bool IsActive() const { return _isActive; }
    AIState GetState() const { return _agent.GetCurrentState(); }
    int GetCurrentRound() const { return _currentRound; }  ///< The number of its turn.

    void OnCreate() override;
    void OnEnable() override;
    void OnStep() override;
    void OnDisable() override;

protected:
    /// The ways between its states; called once.
    virtual std::vector<AIStateTransition> GetTransitions();
    virtual void FindBonus();  ///< Decides whether to drive.

    Tank& GetTank() const;
    Level& GetLevel() const;
    LevelState GetCheckingState() const;  ///< In which it may act.
    WeaponGeneral* GetCurrentWeapon() const;
    float GetTimeBudget() const;  ///< Seconds that its fuel lasts.
    void Shoot();
    void BeginDrive(MovingState direction, float seconds);

    bool _isActive = false;
    bool _isMoveStateAvailable = false;  // It wants to drive now.
    bool _isMoveStateEnd = false;        // The tank has come to rest.
    bool _isBrakeAI = false;             // It shall stop.
    bool _isStopImmediate = false;       // For good.

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnApplyHit(const AchivementInfo& hit);
    void GameManager_OnGameStateChanged(GameState previous, GameState state);
    void TankEngine_OnMovingStateChanged(Tank& tank, MovingState state);

    Task<> BeginTurn();
    Task<> Targeting(bool hasMoved);
    void DrawEmoji(LevelState previous);

    MovingState ChooseDirection() const;
    void CheckDrive();
    void CalculateMovingParametres(float timeBudget);
    const AIMoveChance* ChooseMoveChance();
    void Brake();
    void AdjustPositionOnBrake();
    float GetBordersOffset() const;
    bool HasDirectWeapon() const;
    bool IsEnemyTankOnFireLine() const;
    int Draw(int max) const;

    AIAgent _agent;
    MovingState _movingState = MovingState::None;  // The direction of this turn.
    int _healthPoints = -1;                        // When its last turn began.
    int _currentRound = 0;
    float _moveTimer = 0;
    float _adjustMoveTimer = 0;
    bool _isEmojiActive = false;
    bool _isWasDamaged = false;
    bool _isFirstMovingEntry = false;
    bool _isAdjustment = false;
};

}
