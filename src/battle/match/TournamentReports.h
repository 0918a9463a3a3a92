#pragma once

#include "battle/match/BattleFinish.h"
#include "services/analytics/AnalyticsParameters.h"

#include <vector>

namespace GameFlow {

class LevelTournamentWave;

/// Tells analytics how a cup goes. Each wave counts as a battle of its own.
class TournamentReports {
public:
    explicit TournamentReports(LevelTournamentWave& level) : _level(level) {}

    void SendMatchStart() const;
    void SendEventStartNewWave() const;
    void SendWaveFinish() const;
    void SendTurnOver() const;  ///< Of the shot that ended a wave.
    void SendTournamentMatchFinishEvent() const;
    void SendRevive(const std::string& eventName, const std::string& reviveType = "") const;

    /// The report of a battle with what only a cup has.
    BattleFinish Complete(BattleFinish finish) const;

private:
    AnalyticsParameters DescribeMatch() const;
    std::string GetDifficulty() const;

    LevelTournamentWave& _level;
};

}
