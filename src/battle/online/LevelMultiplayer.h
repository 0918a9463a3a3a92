#pragma once

#include "battle/Level.h"
#include "online/ActMessages.h"

namespace GameFlow {

class OnlineShots;
struct MultiplayerEventPlayer;

/// A match against a player on another device. Both devices calculate every shot from the same numbers, so
/// both players see the same. The master decides about time, health and crates, and confirms the other
/// player's shots.
class LevelMultiplayer : public Level {
    FIELDS(LevelMultiplayer, Level, timerEndDelay, timerSyncPeriod)

public:
    LevelMultiplayer();
    ~LevelMultiplayer() override;

    static constexpr int START_RANDOM_SEED_COUNT = 50;

    float timerEndDelay = 1;    ///< Seconds in which the player may still fire after the time is up.
    float timerSyncPeriod = 5;  ///< Seconds between two acts about the time of the turn.

    /// Whether the game was in the background during this turn.
    bool IsWasPauseOnCurrentTargeting() const { return _wasPaused; }

    static std::vector<int> GenerateRandomSeeds();

    Tank* GetPlayerTank() const override;
    void SetCurrentLevelState(LevelState state) override;
    void SetTimerActive(bool isActive) override;
    void UpdateTimer(float deltaTime) override;
    void EnableTargeting() override;
    void FillListTankTypes() override;
    std::string GetBattleId() const override;
    void SendLevelStartEvent() override;

    void Fire() override;
    void MultiplayerFire(Tank& tank) override;
    void OnDownTap() override;

    const OnlineShots& GetShots() const { return *_shots; }

    /// Whether the turn has begun on this device. Until then, drives and shots of the other device wait.
    bool HasTurnBegun() const { return _hasTurnBegun; }

    // Only the master sends these acts. A playerID is that of the player who has asked for them.
    void SendSync(const std::optional<std::string>& playerID = {});
    TimeMessage SendSyncTimer(const std::optional<std::string>& playerID = {}) const;

    void OnEnable() override;
    void OnFrame() override;

protected:
    void ChangeLevelStateOldNew(LevelState previous, LevelState state) override;

private:
    void CreateTankOf(const MultiplayerEventPlayer& player, bool isSecondTeam);
    void SeedRandom();
    Task<> BeginNextTurn();
    bool StepOnMines() const;  ///< Sets off the mines near tanks. Returns false if there are none.
    Task<> GoOnWithTurn();
    void CloseTurn();

    void WebsocketsManager_OnEventCall(int key, const ActMessage& message, const std::string& packet);
    void TakeTime(const TimeMessage& message);
    SyncMessage DescribeMatch(const TimeMessage& time) const;

    void GameManager_OnGamePause(bool isPaused);

    std::unique_ptr<OnlineShots> _shots;
    bool _hasTurnBegun = false;
    float _currentTimerSyncTime = 0;
    double _startPauseTime = 0;
    bool _wasPaused = false;
    float _standstill = 0;  // Seconds since the state of the match has changed.
};

}
