#include "battle/match/MatchReports.h"

#include "battle/BonusManager.h"
#include "battle/Level.h"
#include "battle/match/RoundHalfToEven.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "services/AnalyticsManager.h"
#include "services/AppsFlyerAnalyticsServiceImplementor.h"

#include <algorithm>

namespace GameFlow {

namespace {

std::string GetSaved(const char* key) {
    return StringExtension::PascalToSnakeCase(CustomPlayerPrefs::GetString(key));
}

/// As the player reads it.
std::string GetShownName(const Tank* tank) {
    const GUITank* info = tank ? ContentManager::Instance().GetTankByType(tank->tankType) : nullptr;
    return info ? info->GetTankNameLocalization() : "";
}

std::string GetReviveName(ReviveType type) {
    return StringExtension::ToLower(NameOf(type));
}

}

std::string MatchReports::GetCurrentMatchTypeForEventString() const {
    switch (_level.levelType) {
        case LevelType::OneVsOneLevel:
            return "vs_friend";
        case LevelType::VsAILevel:
        case LevelType::StoryLevel:
            return "vs_bot";
        case LevelType::Multiplayer:
            return "multiplayer";
        case LevelType::LevelTutorial:
            return "tutorial";
        case LevelType::LevelTournament:
            return "tournament";
        default:
            return "";
    }
}

std::string MatchReports::GetCurrentResultTypeForEventString() const {
    switch (_level.resultType) {
        case ResultScreenType::Win:
            return "win";
        case ResultScreenType::Defeat:
            return "lose";
        case ResultScreenType::Draw:
            return "draw";
        default:
            return "leave";
    }
}

int MatchReports::GetCurrentResultTypeForEventInt() const {
    return _level.resultType == ResultScreenType::Win      ? 1
           : _level.resultType == ResultScreenType::Defeat ? 0
                                                           : -1;
}

std::string MatchReports::GetTankName(TankType type) {
    return ContentManager::Instance().GetTankByType(type) ? ContentManager::GetNameTankForAnalytics(type)
                                                          : "abrams";
}

void MatchReports::BeginMatch() {
    _level.turnEventData = {};
    _level.turnEventData.BattleID = _level.GetBattleId();
    if (_level.levelType == LevelType::StoryLevel)
        _level.turnEventData.LevelNumber = std::to_string(ProgressManager::Instance().MapLevel);
    amountPerfectShots = amountApplyHits = 0;
}

void MatchReports::NoteShot(const Tank& shooter) const {
    TurnEventData& turn = _level.turnEventData;
    const TankEngine& engine = shooter.GetEngine();
    turn.Fuel = RoundHalfToEven((1 - engine.gasTankVolume / engine.GetMaxGasTankVolume()) * 100);
    turn.Bullet = NameOf(shooter.lastWeaponType);
    const auto own = ContentManager::Instance().WeaponTypesForTankType(shooter.tankType);
    turn.FromDrop = std::ranges::find(own, shooter.lastWeaponType) == own.end() ? "1" : "0";
}

void MatchReports::SendMatchStartEvent() {
    if (std::exchange(_wasStartEventSent, true))
        return;
    CountTry();
    AnalyticsManager::Instance().ClearEventParams("turn_over");
    _timeInPlayLevel = 0;
    if (_level.levelType == LevelType::LevelTournament)
        return;  // It reports by itself.
    CustomPlayerPrefs::SetString(Level::GAME_MODE, GetCurrentMatchTypeForEventString());
    CustomPlayerPrefs::SetString(
        Level::GAME_LOCATION,
        StringExtension::PascalToSnakeCase(NameOf(TerrainManager::Instance().currentTerrain->type)));
    CustomPlayerPrefs::SetBool(Level::GAME_IN_PROGRESS, true, true);
    CustomPlayerPrefs::SetString(Level::BATTLE_ID, _level.GetBattleId(), true);
    _level.SendLevelStartEvent();
}

void MatchReports::CountTry() const {
    ProgressManager& progress = ProgressManager::Instance();
    switch (_level.levelType) {
        case LevelType::LevelTournament:
            progress.TournamentBattleCountTries += 1;
            break;
        case LevelType::VsAILevel:
            progress.SingleBattleCountTries += 1;
            break;
        case LevelType::OneVsOneLevel:
            progress.HotseatBattleCountTries += 1;
            break;
        default:
            break;
    }
}

void MatchReports::SendLevelStartEvent() const {
    ProgressManager& progress = ProgressManager::Instance();
    const bool isStory = _level.levelType == LevelType::StoryLevel;
    progress.IndexLastLevel = isStory ? progress.MainStoryLevel.Get() : 0;

    AnalyticsManager& analytics = AnalyticsManager::Instance();
    auto& data = analytics.GetEventParameters("player_battle_start");
    data["battle_id"] = GetSaved(Level::BATTLE_ID);
    data["match_type"] = GetCurrentMatchTypeForEventString();
    data["tournament_difficulty"] = "";
    data["tournament_wave"] = "";
    data["join_time"] = "0";
    data["player_tank"] = GetTankName(_level.GetCurrentTank()->tankType);
    data["level_random"] = isStory && LevelManager::Instance().IsRandomStoryLevel ? "1" : "0";
    analytics.SendEvent("player_battle_start", data, FirebaseAndAppmetrica);
    analytics.SendPendingEvents();
}

// With two players on one device both have their turns reported; the right one's also as the first player's.
void MatchReports::SendTurnOver(LevelState ended, LevelState next) const {
    if (ended == LevelState::SecondTeamShoot && _level.IsHotSeat())
        SendEventTurnOver(false);
    const bool isPlayerLeft = &_level.GetPlayerTeam() == &_level.firstTeamTanks;
    if (ended == (isPlayerLeft ? LevelState::FirstTeamShoot : LevelState::SecondTeamShoot))
        SendEventTurnOver(true);
    if (next == LevelState::Finish)
        SendEventTurnOver(_level.resultType == ResultScreenType::Win);
}

void MatchReports::SendEventTurnOver(bool isFirstPlayer) const {
    const TurnEventData& turn = _level.turnEventData;
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    auto& data = analytics.GetEventParameters("turn_over");
    data["bullet"] = turn.Bullet;
    data["dmg"] = turn.Dmg;
    data["drop"] = turn.Drop;
    data["fuel"] = turn.Fuel;
    data["perfect_shoot"] = int(turn.PerfectShoot);
    data["battle_id"] = turn.BattleID;
    data["match_type"] = GetCurrentMatchTypeForEventString();
    data["time"] = int(turn.Time);
    data["level_number"] = turn.LevelNumber;
    data["from_drop"] = turn.FromDrop;
    data["turn_number"] = isFirstPlayer ? turn.TurnNumberFirstPlayer : turn.TurnNumberSecondPlayer;
    if (_level.IsHotSeat())
        data["player_type"] = turn.PlayerType;
    analytics.SendEvent("turn_over", data, FirebaseAndAppmetrica);
}

void MatchReports::SendMatchFinishEvent() const {
    if (_level.levelType == LevelType::LevelTutorial || _level.levelType == LevelType::LevelTournament)
        return;  // They report by themselves.
    const BattleFinish finish = GetBattleFinish("normal");
    SendSummary(finish);
    SendLevelFinishEvent(finish);
    AnalyticsManager::Instance().SendPendingEvents();
}

void MatchReports::SendSummary(const BattleFinish& finish) const {
    const Tank* player = GetPlayerTank();
    const Tank* enemy = GetEnemyTank();
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    auto& data = analytics.GetEventParameters("match_finish");
    data["terrain"] = GetSaved(Level::GAME_LOCATION);
    data["match_type"] = GetCurrentMatchTypeForEventString();
    data["player_tank"] = GetShownName(player);
    data["player_tank_lvl"] = player ? player->GetCurrentTankLevel() : 0;
    data["enemy_tank"] = GetShownName(enemy);
    data["enemy_tank_lvl"] = enemy ? enemy->GetCurrentTankLevel() : 0;
    data["first_step"] = int(_level.IsPlayerStartLeftSide());
    data["player_result"] = GetCurrentResultTypeForEventInt();
    data["shots"] = finish.turns;
    data["revive"] = int(finish.wasRevived);
    data["revive_type"] = GetReviveName(finish.reviveType);
    data["hp"] = finish.hpLeft;
    data["boxes_fetched"] = finish.lootedChests;
    analytics.SendEvent("match_finish", data);
}

// Of the side on which the player began.
const Tank* MatchReports::GetPlayerTank() const {
    const Team& team = _level.IsPlayerStartLeftSide() ? _level.firstTeamTanks : _level.secondTeamTanks;
    return team.empty() ? nullptr : team.front().Get();
}

const Tank* MatchReports::GetEnemyTank() const {
    const Team& team = _level.IsPlayerStartLeftSide() ? _level.secondTeamTanks : _level.firstTeamTanks;
    return team.empty() ? nullptr : team.front().Get();
}

// The beaten have none.
int MatchReports::GetTankHpForAnalytics() const {
    const Tank* player = _level.GetPlayerTank();
    return player && _level.resultType != ResultScreenType::Defeat ? player->LastHealthPoints : 0;
}

int MatchReports::GetPlayerTurns() const {
    const TurnEventData& turn = _level.turnEventData;
    return _level.IsPlayerStartLeftSide() ? turn.TurnNumberFirstPlayer : turn.TurnNumberSecondPlayer;
}

BattleFinish MatchReports::GetBattleFinish(const std::string& finishReason) const {
    const Tank* player = GetPlayerTank();
    const Tank* enemy = GetEnemyTank();
    BattleFinish finish;
    finish.battleId = GetSaved(Level::BATTLE_ID);
    finish.levelType = _level.levelType;
    finish.finishReason = finishReason;
    finish.result = GetCurrentResultTypeForEventString();
    finish.wasRevived = _level.GetWasRevived();
    finish.reviveType = _level.reviveType;
    finish.timeInLevel = _timeInPlayLevel;
    finish.droppedChests = BonusManager::Instance().bonusBoxesDropped;
    finish.turns = GetPlayerTurns();
    finish.hpLeft = GetTankHpForAnalytics();
    if (player) {
        finish.lootedChests = player->bonusBoxesFetched;
        finish.playerLevel = std::to_string(player->GetCurrentTankLevel());
        finish.playerTank = GetTankName(player->tankType);
    }
    if (enemy) {
        finish.enemyLevel = std::to_string(enemy->GetCurrentTankLevel());
        finish.foeTank = GetTankName(enemy->tankType);
    }
    return finish;
}

void MatchReports::SendLevelFinishEvent(const BattleFinish& finish) {
    if (!CustomPlayerPrefs::GetBool(Level::GAME_IN_PROGRESS))
        return;
    using Text = StringExtension;
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    auto& data = analytics.GetEventParameters("player_battle_finish");
    data["battle_id"] = finish.battleId;
    data["match_type"] = GetSaved(Level::GAME_MODE);
    data["tournament_difficulty"] = finish.tournamentDifficulty;
    if (finish.tournamentDifficulty.empty())
        data["tournament_wave"] = "";
    else
        data["tournament_wave"] = finish.wave;
    data["terrain"] = GetSaved(Level::GAME_LOCATION);
    data["duration"] = int(finish.timeInLevel);
    data["finish_reason"] = Text::PascalToSnakeCase(finish.finishReason);
    data["player_result"] = Text::PascalToSnakeCase(finish.result);
    data["player_tank"] = Text::PascalToSnakeCase(finish.playerTank);
    data["foe_tank"] = Text::PascalToSnakeCase(finish.foeTank);
    data["player_tank_level"] = finish.playerLevel;
    data["foe_tank_level"] = finish.enemyLevel;
    data["shots"] = finish.turns;
    data["chest_drop"] = finish.droppedChests;
    data["chest_loot"] = finish.lootedChests;
    data["hp"] = finish.hpLeft;
    data["revive"] = int(finish.wasRevived);
    data["revive_type"] = GetReviveName(finish.reviveType);

    const int storyLevel = progress.MainStoryLevel + 1;
    const bool isMilestone = finish.levelType == LevelType::StoryLevel && finish.result == "win" &&
                             AppsFlyerAnalyticsServiceImplementor::NeedToSendLevelComplete(storyLevel);
    if (isMilestone)
        analytics.SendEvent("complete_level_" + std::to_string(storyLevel), data,
                            AnalyticsProcessors::Firebase | AnalyticsProcessors::Appsflyer);

    data["level_number"] = std::to_string(progress.IndexLastLevel);
    data["perfect_shoot"] = std::to_string(amountPerfectShots);
    data["hits"] = std::to_string(amountApplyHits);
    data["level_random"] = LevelManager::Instance().IsRandomStoryLevel ? "1" : "0";
    analytics.SendEvent("player_battle_finish", data, FirebaseAndAppmetrica);
    analytics.SendPendingEvents();
    CustomPlayerPrefs::SetBool(Level::GAME_IN_PROGRESS, false);
}

void MatchReports::SendUseReviveEvent(bool withGems) const {
    AnalyticsManager::Instance().SendEvent("revive_used", {{"revive_type", withGems ? "gems" : "video"}});
}

void MatchReports::SendCloseReviveEvent() const {
    AnalyticsManager::Instance().SendEvent("revive_decline");
}

// Ties the reports of one battle together. The number of tries makes it the only one of its kind.
std::string MatchReports::GetBattleId() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const std::string player =
        AnalyticsManager::Instance().DeviceId + AppsFlyerAnalyticsServiceImplementor::GetAppsFlyerId();
    switch (_level.levelType) {
        case LevelType::OneVsOneLevel:
            return player + "hs" + std::to_string(progress.HotseatBattleCountTries);
        case LevelType::VsAILevel:
            return player + "vsai" + std::to_string(progress.SingleBattleCountTries);
        case LevelType::LevelTutorial:
            return player + "tut" + std::to_string(progress.GetBattleCount());
        case LevelType::LevelTournament:
            return player + "lt" + std::to_string(progress.TournamentBattleCountTries);
        default:
            return player;
    }
}

}
