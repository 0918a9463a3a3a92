/*
 * Turns the state of a tournament battle into analytics events, some for the whole match and some
 * for a single wave. DescribeMatch gathers the parameters that the start and the end of the match
 * share, while Complete fills in the tournament's fields of a BattleFinish. The reports of a
 * finished wave or match take a BattleFinish from the level, change a few of its fields and pass
 * it to Level::SendLevelFinishEvent. No state is kept besides the level, so each report shows the
 * wave and the tank levels at the moment of the call.
 */
#include "battle/match/TournamentReports.h"

#include "battle/LevelTournamentWave.h"
#include "battle/match/MatchReports.h"
#include "battle/tanks/Tank.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

namespace {

TankType GetLeftType() {
    return LevelManager::Instance().currentSessionTankTypeLeftPlayer;
}

TankType GetRightType() {
    return LevelManager::Instance().currentSessionTankTypeRightPlayer;
}

// Passes the stored level on unchanged. An offset added here would shift all reports, so
// SendTournamentMatchFinishEvent adds its 1 by itself.
int GetLevelOf(TankType type) {
    return ProgressManager::Instance().GetTankLevel(type);
}

// Puts a slash before an entry unless the list is still empty: "0" and "0" become "0/0".
void Join(std::string& list, const std::string& entry) {
    list += (list.empty() ? "" : "/") + entry;
}

}

std::string TournamentReports::GetDifficulty() const {
    return LevelTournamentWave::GetTournamentNumberStr(_level.GetTournamentInfo().number);
}

AnalyticsParameters TournamentReports::DescribeMatch() const {
    return {{Parameters::LOCATION_ID, MatchReports::GetTerrainName()},
            {Parameters::TOURNAMENT_LEVEL, GetDifficulty()},
            {Parameters::WAVE_LEVEL, _level.GetCurrentWave()},
            {Parameters::FIRST_TANK, ContentManager::GetNameTankForAnalytics(GetLeftType())},
            {Parameters::FIRST_TANK_LVL, GetLevelOf(GetLeftType())},
            {Parameters::SECOND_TANK, ContentManager::GetNameTankForAnalytics(GetRightType())},
            {Parameters::SECOND_TANK_LVL, GetLevelOf(GetRightType())}};
}

void TournamentReports::SendMatchStart() const {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::MATCH_ALTERNATIVE_START, DescribeMatch());
    CustomPlayerPrefs::SetString(Level::GAME_MODE, Parameters::TOURNAMENT);
    CustomPlayerPrefs::SetString(Level::GAME_LOCATION, MatchReports::GetTerrainName());
    // Nothing in this class clears the flag again when the match ends.
    CustomPlayerPrefs::SetBool(Level::GAME_IN_PROGRESS, true, true);
    CustomPlayerPrefs::SetString(Level::BATTLE_ID, _level.GetBattleId(), true);
}

// Needs the player's tank to exist, because its type is read from the tank itself and not from the
// session as in DescribeMatch.
void TournamentReports::SendEventStartNewWave() const {
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    analytics.SendEvent(
        AnalyticsKeys::LEVEL_START,
        {{Parameters::BattleID, _level.GetBattleId()},
         {Parameters::MatchType, Parameters::TOURNAMENT},
         {Parameters::TournamentDifficulty, GetDifficulty()},
         {Parameters::TournamentWave, _level.GetCurrentWave()},
         {Parameters::JoinGame, "0"},
         {Parameters::PLAYER_TANK, MatchReports::GetTankName(_level.GetPlayerTank()->tankType)},
         {Parameters::LevelRandom, "0"}},
        FirebaseAndAppmetrica);
    analytics.SendPendingEvents();
}

// Works on its own copy of the report, and leaves fields such as the result and the turns as the
// caller has set them. Tank levels 3 and 5 are written as "3/5", left tank first.
BattleFinish TournamentReports::Complete(BattleFinish finish) const {
    finish.wave = _level.GetCurrentWave();
    finish.tournamentDifficulty = GetDifficulty();
    finish.playerLevel =
        std::to_string(GetLevelOf(GetLeftType())) + "/" + std::to_string(GetLevelOf(GetRightType()));
    finish.playerTank =
        MatchReports::GetTankName(GetLeftType()) + "/" + MatchReports::GetTankName(GetRightType());
    // Join appends, so text left in these fields would become the first entry.
    finish.enemyLevel = finish.foeTank = "";
    for (const TournamentTankInfo& enemy : _level.GetWave().tankInfos) {
        Join(finish.enemyLevel, "0");
        Join(finish.foeTank, MatchReports::GetTankName(enemy.tankType));
    }
    return finish;
}

void TournamentReports::SendWaveFinish() const {
    BattleFinish finish = _level.GetBattleFinish("normal");
    // Replaces whatever result the level has filled in, as this report is meant for beaten waves.
    finish.result = "win";
    Level::SendLevelFinishEvent(finish);
}

// Reports the last turn of a wave. The shot that ends a wave raises no OnLevelStateChanged, which reports all
// other turns.
void TournamentReports::SendTurnOver() const {
    _level.GetReports().SendEventTurnOver(true);
}

// Reports the end of the match. This report counts tank levels from 1, all others from 0.
void TournamentReports::SendTournamentMatchFinishEvent() const {
    BattleFinish finish = _level.GetBattleFinish("normal");
    AnalyticsParameters data = DescribeMatch();
    data[Parameters::SECOND_TANK] =
        ContentManager::Instance().GetTankByType(GetRightType())->GetTankNameLocalization();
    data[Parameters::RESULT] = _level.GetReports().GetCurrentResultTypeForEventInt();
    data[Parameters::Shots] = finish.turns;
    // Sent as 1 or 0.
    data[Parameters::REVIVE] = int(finish.wasRevived);
    data[Parameters::ReviveType] = StringExtension::ToLower(NameOf(finish.reviveType));
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    analytics.SendEvent(AnalyticsKeys::MATCH_ALTERNATIVE_FINISH, data);

    // Raises only the levels in the BattleFinish, so 3 and 5 become "4/6". The event above has
    // already gone out with the levels as stored.
    finish.playerLevel =
        std::to_string(GetLevelOf(GetLeftType()) + 1) + "/" + std::to_string(GetLevelOf(GetRightType()) + 1);
    Level::SendLevelFinishEvent(finish);
    analytics.SendPendingEvents();
}

void TournamentReports::SendRevive(const std::string& eventName, const std::string& reviveType) const {
    AnalyticsParameters data = {{Parameters::TOURNAMENT_LEVEL, GetDifficulty()}};
    // Without a type the parameter is left out altogether, not sent as an empty text.
    if (!reviveType.empty())
        data[Parameters::ReviveType] = reviveType;
    AnalyticsManager::Instance().SendEvent(eventName, data);
}

}
