/*
 * Gathers the figures of a match and sends them to the analytics services. BeginMatch, BeginTurn
 * and NoteShot keep turnEventData up to date, and SendTurnOver reports it when a shot or the match
 * ends. SendMatchStartEvent saves the mode, place and id of a battle outside of tournaments in the
 * preferences and marks it as in progress; the finish reports read these values back, and
 * SendLevelFinishEvent removes the mark so that a battle is closed once. GetBattleFinish collects
 * the outcome in one value that the finish reports share.
 */
#include "battle/match/MatchReports.h"

#include "battle/BonusManager.h"
#include "battle/Level.h"
#include "battle/match/RoundHalfToEven.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Loop.h"
#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/analytics/CommonEvents.h"

#include <algorithm>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

namespace {

// Reads from the preferences and not from the level, so a finished battle can be described without
// its level.
std::string GetSaved(const char* key) {
    return StringExtension::PascalToSnakeCase(CustomPlayerPrefs::GetString(key));
}

// Null if the scene has no such object, so the callers check it.
CommonEvents* FindCommonEvents() {
    return Loop::Get().GetScene().GetContainer().Find<CommonEvents>();
}

/// Returns the tank's name in the player's language.
std::string GetShownName(const Tank* tank) {
    // Without a tank, or without an entry for its type, the name is empty.
    const GUITank* info = tank ? ContentManager::Instance().GetTankByType(tank->tankType) : nullptr;
    return info ? info->GetTankNameLocalization() : "";
}

std::string GetReviveName(ReviveType type) {
    return StringExtension::ToLower(NameOf(type));
}

/// Returns the parameters that all reports of a finished battle have in common.
AnalyticsParameters DescribeBattle(const BattleFinish& finish) {
    using Text = StringExtension;
    AnalyticsParameters data;
    data[Parameters::BattleID] = finish.battleId;
    data[Parameters::MatchType] = GetSaved(Level::GAME_MODE);
    data[Parameters::TournamentDifficulty] = finish.tournamentDifficulty;
    // An empty difficulty marks a battle outside of a tournament, where a wave has no meaning.
    if (finish.tournamentDifficulty.empty())
        data[Parameters::TournamentWave] = "";
    else
        data[Parameters::TournamentWave] = finish.wave;
    data[Parameters::LOCATION_ID] = GetSaved(Level::GAME_LOCATION);
    // Cuts the fraction: 59.9 seconds are reported as 59.
    data[Parameters::Duration] = int(finish.timeInLevel);
    data[Parameters::FinishReason] = Text::PascalToSnakeCase(finish.finishReason);
    data[Parameters::RESULT] = Text::PascalToSnakeCase(finish.result);
    data[Parameters::PLAYER_TANK] = Text::PascalToSnakeCase(finish.playerTank);
    data[Parameters::FoeTank] = Text::PascalToSnakeCase(finish.foeTank);
    data[Parameters::PlayerTankLevel] = finish.playerLevel;
    data[Parameters::FoeTankLevel] = finish.enemyLevel;
    data[Parameters::Shots] = finish.turns;
    data[Parameters::ChestDrop] = finish.droppedChests;
    data[Parameters::ChestLoot] = finish.lootedChests;
    data[Parameters::Hp] = finish.hpLeft;
    data[Parameters::REVIVE] = int(finish.wasRevived);
    data[Parameters::ReviveType] = GetReviveName(finish.reviveType);
    return data;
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
        // Also covers a match that has no result yet, so a report sent before the end says that
        // the player has left.
        default:
            return "leave";
    }
}

// A draw and a match without a result both give -1; only the text above tells them apart.
int MatchReports::GetCurrentResultTypeForEventInt() const {
    return _level.resultType == ResultScreenType::Win      ? 1
           : _level.resultType == ResultScreenType::Defeat ? 0
                                                           : -1;
}

std::string MatchReports::GetTerrainName() {
    return StringExtension::PascalToSnakeCase(NameOf(TerrainManager::Instance().currentTerrain->type));
}

// A type that ContentManager doesn't know is reported as abrams, so the parameter isn't left
// empty.
std::string MatchReports::GetTankName(TankType type) {
    return ContentManager::Instance().GetTankByType(type) ? ContentManager::GetNameTankForAnalytics(type)
                                                          : "abrams";
}

void MatchReports::BeginMatch() {
    // Clears all fields, including the turn numbers, so the id and the level number have to be
    // filled in after it.
    turnEventData = {};
    turnEventData.BattleID = _level.GetBattleId();
    if (_level.levelType == LevelType::StoryLevel)
        turnEventData.LevelNumber = std::to_string(ProgressManager::Instance().MapLevel);
    // Both counters are static and would otherwise carry over from the previous match.
    amountPerfectShots = amountApplyHits = 0;
}

// Resets the values that add up during a turn. Bullet, Fuel and FromDrop keep theirs until
// NoteShot replaces them, and PerfectShoot until the next hit.
void MatchReports::BeginTurn(bool isLeftTeam) {
    turnEventData.PlayerType = isLeftTeam ? 0 : 1;
    turnEventData.Time = 0;
    turnEventData.Dmg = 0;
    turnEventData.Drop = 0;
    // The conditional picks the counter itself and not a copy, so the first turn of a side has
    // number 1.
    ++(isLeftTeam ? turnEventData.TurnNumberFirstPlayer : turnEventData.TurnNumberSecondPlayer);
}

void MatchReports::NoteShot(const Tank& shooter) {
    const Tank* player = _level.GetPlayerTank();
    // Fuel is noted for shots of the left side; a shot from the right leaves the old value.
    if (player && !shooter.IsRightTank) {
        const TankEngine& engine = player->GetEngine();
        // The share of fuel that was used, in percent: 30 left of 120 gives (1 - 0.25) * 100 = 75.
        // The maximum must not be zero.
        turnEventData.Fuel = RoundHalfToEven((1 - engine.gasTankVolume / engine.GetMaxGasTankVolume()) * 100);
    }
    turnEventData.Bullet = NameOf(shooter.lastWeaponType);
    const auto own = ContentManager::Instance().WeaponTypesForTankType(shooter.tankType);
    // A weapon that isn't in the list of the tank type counts as one from a drop.
    turnEventData.FromDrop = std::ranges::find(own, shooter.lastWeaponType) == own.end() ? "1" : "0";
}

void MatchReports::SendMatchStartEvent() {
    // The flag is set at the first call, even if the check below then stops the report, so further
    // calls do nothing.
    if (std::exchange(_wasStartEventSent, true))
        return;
    if (_level.levelType == LevelType::None)
        return CustomDebug::LogError("LevelType is None");
    // Has to come before GetBattleId, which puts the counter into the id: after four battles on
    // one device, the fifth gets hs5.
    CountTry();
    // Drops the parameters that are left from the turns of an earlier match.
    AnalyticsManager::Instance().ClearEventParams(AnalyticsKeys::TurnOver);
    _timeInPlayLevel = 0;
    // Kept for SendMatchFinishEvent, so start and finish carry the same number even if the battle
    // count changes in between.
    _currentLevel = ProgressManager::Instance().GetBattleCount();
    // TournamentReports reports the start of a tournament.
    if (_level.levelType != LevelType::LevelTournament) {
        // The values are saved before the event is sent, since SendLevelStartEvent reads the id
        // back from the preferences.
        CustomPlayerPrefs::SetString(Level::GAME_MODE, GetCurrentMatchTypeForEventString());
        CustomPlayerPrefs::SetString(Level::GAME_LOCATION, GetTerrainName());
        // SendLevelFinishEvent sends nothing unless this mark is set.
        CustomPlayerPrefs::SetBool(Level::GAME_IN_PROGRESS, true, true);
        CustomPlayerPrefs::SetString(Level::BATTLE_ID, _level.GetBattleId(), true);
        _level.SendLevelStartEvent();
    }
    // Sent for tournaments too, unlike the block above.
    if (CommonEvents* events = FindCommonEvents())
        events->SendLevelStart(_currentLevel, GetCurrentMatchTypeForEventString());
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
        // Other types have no counter of tries here; GetBattleId then uses the battle count for
        // the tutorial and no number for the rest.
        default:
            break;
    }
}

void MatchReports::SendLevelStartEvent() const {
    ProgressManager& progress = ProgressManager::Instance();
    const bool isStory = _level.levelType == LevelType::StoryLevel;
    // SendLevelFinishEvent reports this index as the level number, so it is set to 0 outside of
    // the story and not left at an old level.
    progress.IndexLastLevel = isStory ? progress.MainStoryLevel.Get() : 0;

    AnalyticsManager& analytics = AnalyticsManager::Instance();
    auto& data = analytics.GetEventParameters(AnalyticsKeys::LEVEL_START);
    data[Parameters::BattleID] = GetSaved(Level::BATTLE_ID);
    data[Parameters::MatchType] = GetCurrentMatchTypeForEventString();
    // Written as empty texts, so that values from an earlier event can't remain in the shared
    // parameters.
    data[Parameters::TournamentDifficulty] = "";
    data[Parameters::TournamentWave] = "";
    data[Parameters::JoinGame] = "0";
    data[Parameters::PLAYER_TANK] = GetTankName(_level.GetCurrentTank()->tankType);
    data[Parameters::LevelRandom] = isStory && LevelManager::Instance().IsRandomStoryLevel ? "1" : "0";
    analytics.SendEvent(AnalyticsKeys::LEVEL_START, data, FirebaseAndAppmetrica);
    analytics.SendPendingEvents();
}

// Reports a turn of the player when the shot is over, and the last turn of the match, whichever team had it.
// With two players on one device, the turns of the right player are reported twice, because GetPlayerTeam
// returns the team whose turn it is.
void MatchReports::SendTurnOver(LevelState ended, LevelState next) const {
    if (ended == LevelState::SecondTeamShoot && _level.IsHotSeat())
        SendEventTurnOver(false);
    // Compares addresses: the question is which of the two lists is meant, not whether they hold
    // the same tanks.
    const bool isPlayerLeft = &_level.GetPlayerTeam() == &_level.firstTeamTanks;
    if (ended == (isPlayerLeft ? LevelState::FirstTeamShoot : LevelState::SecondTeamShoot))
        SendEventTurnOver(true);
    // After a win the turn number of the first player is sent, and otherwise that of the second
    // player, also after a draw.
    if (next == LevelState::Finish)
        SendEventTurnOver(_level.resultType == ResultScreenType::Win);
}

void MatchReports::SendEventTurnOver(bool isFirstPlayer) const {
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    auto& data = analytics.GetEventParameters(AnalyticsKeys::TurnOver);
    data[Parameters::Bullet] = turnEventData.Bullet;
    data[Parameters::Dmg] = turnEventData.Dmg;
    data[Parameters::Drop] = turnEventData.Drop;
    data[Parameters::Fuel] = turnEventData.Fuel;
    data[Parameters::PerfectShoot] = turnEventData.PerfectShoot ? "True" : "False";
    data[Parameters::BattleID] = turnEventData.BattleID;
    data[Parameters::MatchType] = GetCurrentMatchTypeForEventString();
    data[Parameters::Time] = int(turnEventData.Time);
    data[Parameters::LevelNumber] = turnEventData.LevelNumber;
    data[Parameters::FromDrop] = turnEventData.FromDrop;
    data[Parameters::TurnNumber] =
        isFirstPlayer ? turnEventData.TurnNumberFirstPlayer : turnEventData.TurnNumberSecondPlayer;
    // Tells which of the two players at one device had the turn: 0 is the left one and 1 the right
    // one.
    if (_level.IsHotSeat())
        data[Parameters::PlayerType] = turnEventData.PlayerType;
    analytics.SendEvent(AnalyticsKeys::TurnOver, data, FirebaseAndAppmetrica);
}

void MatchReports::SendMatchFinishEvent() const {
    if (_level.levelType == LevelType::None)
        return CustomDebug::LogError("LevelType is None");
    // The tutorial and tournaments send their own reports about the end of a match.
    if (_level.levelType != LevelType::LevelTutorial && _level.levelType != LevelType::LevelTournament) {
        // Collected once, so the summary and the finish event agree.
        const BattleFinish finish = GetBattleFinish("normal");
        SendSummary(finish);
        SendLevelFinishEvent(finish);
        AnalyticsManager::Instance().SendPendingEvents();
    }
    CommonEvents* events = FindCommonEvents();
    // Also reached by the tutorial and tournaments. There are just two outcomes here, so a draw is
    // sent as Fail.
    if (events && _level.resultType != ResultScreenType::None)
        events->SendLevelFinish(
            _currentLevel, 0,
            _level.resultType == ResultScreenType::Win ? LevelResult::Complete : LevelResult::Fail, "");
}

// Differs from DescribeBattle in its forms: the tank names are in the player's language, and the
// result is a number.
void MatchReports::SendSummary(const BattleFinish& finish) const {
    const Tank* player = GetPlayerTank();
    const Tank* enemy = GetEnemyTank();
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    auto& data = analytics.GetEventParameters(AnalyticsKeys::MATCH_FINISH);
    data[Parameters::LOCATION_ID] = GetSaved(Level::GAME_LOCATION);
    data[Parameters::MatchType] = GetCurrentMatchTypeForEventString();
    data[Parameters::PLAYER_TANK] = GetShownName(player);
    data[Parameters::PLAYER_TANK_LVL] = player ? player->GetCurrentTankLevel() : 0;
    data[Parameters::ENEMY_TANK] = GetShownName(enemy);
    data[Parameters::ENEMY_TANK_LVL] = enemy ? enemy->GetCurrentTankLevel() : 0;
    data[Parameters::FIRST_STEP] = int(_level.IsPlayerStartLeftSide());
    data[Parameters::RESULT] = GetCurrentResultTypeForEventInt();
    data[Parameters::Shots] = finish.turns;
    data[Parameters::REVIVE] = int(finish.wasRevived);
    data[Parameters::ReviveType] = GetReviveName(finish.reviveType);
    data[Parameters::Hp] = finish.hpLeft;
    data[Parameters::BOXES_FETCHED] = finish.lootedChests;
    analytics.SendEvent(AnalyticsKeys::MATCH_FINISH, data);
}

// Takes the first tank of the side on which the player started, so the answer doesn't depend on
// whose turn it is. Null if that side has no tanks.
const Tank* MatchReports::GetPlayerTank() const {
    const Team& team = _level.IsPlayerStartLeftSide() ? _level.firstTeamTanks : _level.secondTeamTanks;
    return team.empty() ? nullptr : team.front().Get();
}

const Tank* MatchReports::GetEnemyTank() const {
    const Team& team = _level.IsPlayerStartLeftSide() ? _level.secondTeamTanks : _level.firstTeamTanks;
    return team.empty() ? nullptr : team.front().Get();
}

// Returns the player's health points at the start of the latest turn, or 0 after a defeat.
int MatchReports::GetTankHpForAnalytics() const {
    const Tank* player = _level.GetPlayerTank();
    return player && _level.resultType != ResultScreenType::Defeat ? player->LastHealthPoints : 0;
}

int MatchReports::GetPlayerTurns() const {
    return _level.IsPlayerStartLeftSide() ? turnEventData.TurnNumberFirstPlayer
                                          : turnEventData.TurnNumberSecondPlayer;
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
    finish.reviveType = _level.GetReviveType();
    finish.timeInLevel = _timeInPlayLevel;
    finish.droppedChests = BonusManager::Instance().bonusBoxesDropped;
    finish.turns = GetPlayerTurns();
    finish.hpLeft = GetTankHpForAnalytics();
    // Without a tank, its fields keep their defaults.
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
    // Stops a second report of the same battle, and one for a battle that was never marked as
    // started.
    if (!CustomPlayerPrefs::GetBool(Level::GAME_IN_PROGRESS))
        return;
    const AnalyticsParameters battle = DescribeBattle(finish);
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    auto& data = analytics.GetEventParameters(AnalyticsKeys::LEVEL_FINISH);
    // Replaces the whole set, so nothing from an earlier battle remains; the parameters below have
    // to be added after it.
    data = battle;
    data[Parameters::LevelNumber] = std::to_string(progress.IndexLastLevel);
    data[Parameters::PerfectShoot] = std::to_string(amountPerfectShots);
    data[Parameters::Hits] = std::to_string(amountApplyHits);
    data[Parameters::LevelRandom] = LevelManager::Instance().IsRandomStoryLevel ? "1" : "0";
    analytics.SendEvent(AnalyticsKeys::LEVEL_FINISH, data, FirebaseAndAppmetrica);

    // One more than the stored level: with MainStoryLevel 4, both the log and the name of the
    // milestone event use 5.
    const int storyLevel = progress.MainStoryLevel + 1;
    CustomDebug::LogFormat("Battle count = {0} Battle win count = {1}",
                           {std::to_string(progress.GetBattleCount() + 1), std::to_string(storyLevel)});
    // Compares with the text from GetCurrentResultTypeForEventString, so the two have to be
    // changed together.
    const bool isMilestone = finish.levelType == LevelType::StoryLevel && finish.result == "win" &&
                             AppsFlyerAnalyticsServiceImplementor::NeedToSendLevelComplete(storyLevel);
    if (isMilestone)
        analytics.SendEvent(AnalyticsKeys::LEVEL_FINISHED_APPSFLYER + std::to_string(storyLevel), battle,
                            AnalyticsProcessors::Firebase | AnalyticsProcessors::Appsflyer);
    analytics.SendPendingEvents();
    // Cleared last, so that further calls return at once until a new battle starts.
    CustomPlayerPrefs::SetBool(Level::GAME_IN_PROGRESS, false);
}

// Returns the id that all reports of a battle contain. The number of battles so far makes the id unique,
// but is missing in the story.
std::string MatchReports::GetBattleId() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // The letters after this prefix keep the counters of the modes apart: hs5 and vsai5 are
    // different battles.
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
