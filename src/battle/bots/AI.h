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

/// A bot: in each turn of its team it drives, aims and fires. AIWeapons says which weapons suit, and AIAim
/// calculates the shot. In the story, AIStory does both by the settings of the level. All random decisions
/// use the match's own random numbers: drawing one more or fewer changes the rest of the match.
class AI : public Component {
    FIELDS(AI, Component, currentAISettings)

public:
    AISettings currentAISettings;
    bool IsMustMiss = false;
    bool AiDisabled = false;   ///< If true, the bot fires into the ground in front of it.
    bool IsEnemyLeft = false;  ///< Whether the enemy was to the left when the bot last aimed.

    void SetAISettings(const AISettings& settings = AISettings::GetDefaultSettings(AIType::Default)) {
        currentAISettings = settings;
    }

    /// The weapons that the match may load into the bot's tank; see AIWeapons.
    std::vector<WeaponBarInfo> AvailableWeapons() const;

    void Activate();  ///< Starts the bot's turn.
    void Deactivate();
    bool IsActive() const { return _isActive; }
    AIState GetState() const { return _agent ? _agent->GetCurrentState() : AIState::None; }
    /// Counts the bot's own turns, from 1 on.
    int GetCurrentRound() const { return _currentRound; }

    float GetMoveTimer() const { return _moveTimer; }  ///< Seconds until the driving tank brakes.
    void SetMoveTimer(float seconds) { _moveTimer = seconds; }

    /// Not called. Stores the nearest mine in NearestMine. If that mine is close, the tank brakes at once,
    /// and in its next turn it drives away.
    void GetNearestMine();
    Ref<Mine> NearestMine;

    void OnCreate() override;
    void OnEnable() override;
    void OnStep() override;

protected:
    using Agent = AIAgent<AI, AIState>;

    virtual Agent::Transitions GetTransitions();  ///< Called once.
    /// Decides whether the bot drives, and starts the drive: often to a crate that the bot can reach.
    virtual void FindBonus();

    // Conditions of the transitions between the bot's states.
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
    LevelState GetCheckingState() const;  ///< The state of the match in which it is the bot's turn.
    Vec3 GetEnemyPosition() const;  ///< Position of a living enemy. Each call chooses an enemy at random.
    WeaponGeneral* GetCurrentWeapon() const;
    float GetTimeBudget() const;  ///< Estimates for how many seconds of driving the fuel lasts.
    void Shoot();
    void BeginDrive(MovingState direction, float seconds);

    bool _isActive = false;
    bool _isMoveStateAvailable = false;  // Whether the tank is driving.
    bool _isMoveStateEnd = false;        // Whether the tank has come to rest after a drive.
    bool _isBrakeAI = false;             // Whether the tank has to brake.
    bool _isStopImmediate = false;       // If true, the tank doesn't drive on after it has braked.
    bool _isAdjustment = false;          // Whether the current drive only corrects the tank's position.

private:
    /// The chance and the length of a drive, as in AISettings.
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
    MovingState _movingState{};               // The direction in which the tank drives in this turn.
    std::optional<int> _currentHealthPoints;  // The tank's health at the start of the bot's previous turn.
    int _currentRound = 0;
    float _moveTimer = 0;
    float _adjustMoveTimer = 0;
    bool _isEmojiActive = false;
    bool _isWasDamaged = false;
    bool _isFirstMovingEntry = false;
};

}
