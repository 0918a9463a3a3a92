#pragma once

#include "battle/match/BattleFinish.h"
#include "services/analytics/AnalyticsParameters.h"

#include <vector>

namespace GameFlow {

class LevelTournamentWave;

/// The analytics reports of a tournament. Each wave is reported as a battle of its own.
class TournamentReports {
public:
    explicit TournamentReports(LevelTournamentWave& level) : _level(level) {}

    void SendMatchStart() const;
    void SendEventStartNewWave() const;
    void SendWaveFinish() const;
    void SendTurnOver() const;  ///< Reports the turn in which a wave was beaten.
    void SendTournamentMatchFinishEvent() const;
    void SendRevive(const std::string& eventName, const std::string& reviveType = "") const;

    /// Adds the wave, the difficulty and all tanks to the report of a battle.
    BattleFinish Complete(BattleFinish finish) const;

private:
    AnalyticsParameters DescribeMatch() const;
    std::string GetDifficulty() const;

    LevelTournamentWave& _level;
};

}
