#pragma once

#include "battle/match/BattleFinish.h"
#include "battle/TurnEventData.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(TankType)
class Level;
class Tank;

/// The analytics reports of a match. The end of a battle is reported exactly once. If the game is closed
/// during the battle, the next start of the game reports the end.
class MatchReports {
public:
    explicit MatchReports(Level& level) : _level(level) {}

    /// Number of shots in the current match that were praised with "Perfect shot". The player gets this
    /// praise for a hit with a single projectile, but not with all weapons.
    inline static int amountPerfectShots = 0;
    /// Number of the left team's shots in the current match that have hurt an enemy.
    inline static int amountApplyHits = 0;

    TurnEventData turnEventData;

    void BeginMatch();
    void BeginTurn(bool isLeftTeam);
    void CountPlayTime(float seconds) { _timeInPlayLevel += seconds; }
    void NoteShot(const Tank& shooter);

    void SendMatchStartEvent();  ///< Reports the start of the match at the first call.
    void SendLevelStartEvent() const;
    /// Called at each change of the match's state. Reports the turn that ends with it, if any.
    void SendTurnOver(LevelState ended, LevelState next) const;
    /// Reports a turn. The report contains the number of turns of the left team, or of the right one if
    /// isFirstPlayer is false.
    void SendEventTurnOver(bool isFirstPlayer) const;
    void SendMatchFinishEvent() const;

    std::string GetBattleId() const;
    std::string GetCurrentMatchTypeForEventString() const;
    std::string GetCurrentResultTypeForEventString() const;
    int GetCurrentResultTypeForEventInt() const;
    static std::string GetTerrainName();
    int GetTankHpForAnalytics() const;
    int GetPlayerTurns() const;
    const Tank* GetPlayerTank() const;  ///< First tank of the player's team.
    const Tank* GetEnemyTank() const;   ///< First tank of the opponent's team.
    static std::string GetTankName(TankType type);
    BattleFinish GetBattleFinish(const std::string& finishReason) const;
    static void SendLevelFinishEvent(const BattleFinish& finish);

private:
    void CountTry() const;
    void SendSummary(const BattleFinish& finish) const;

    Level& _level;
    bool _wasStartEventSent = false;
    float _timeInPlayLevel = 0;
    int _currentLevel = 0;  // Number of the player's battles before this one.
};

}
