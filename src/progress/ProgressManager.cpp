#include "progress/ProgressManager.h"

#include "foundation/extensions/StringExtension.h"
#include "gameflow/GameManager.h"
#include "progress/ChestInfo.h"
#include "progress/SavedNumbers.h"
#include "services/AnalyticsManager.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(ProgressManager)

namespace {

constexpr float LongestPlausibleMinutes = 100.0f * 365 * 24 * 60;

// Whoever comes back on these days after the first one is counted once. The first night is no new day.
constexpr int RetentionDays[] = {1, 2};
constexpr int FIRST_DAY_RETENTION_HOURS_OFFSET = 4;

std::string KeyOf(ChestsType type) {
    return std::string(NameOf(type)) + "_chest";
}

std::string KeyOf(const char* name, int tournament) {
    return name + std::to_string(tournament);
}

void SendCurrencyEvent(const std::string& eventName, int added, const std::string& activityType,
                       const std::string& screenName, const std::string& purchaseId, int boughtAmount) {
    AnalyticsParameters parameters = {{"category", activityType},
                                      {"screen", StringExtension::PascalToSnakeCase(screenName)},
                                      {"value", std::to_string(added)}};
    if (!purchaseId.empty())
        parameters["item_id"] = purchaseId;
    if (added < 0 && boughtAmount > 0)
        parameters["amount"] = std::to_string(boughtAmount);
    AnalyticsManager::Instance().SendEvent(eventName, parameters, FirebaseAndAppmetrica);
}

void SendModeUnlock(const std::string& mode) {
    AnalyticsManager::Instance().SendEventOnce("mode_unlock", {{"mode_name", mode}}, "mode_name" + mode,
                                               FirebaseAndAppmetrica);
}

}

void ProgressManager::OnCreate() {
    SingletonComponent::OnCreate();
    GameManager::OnGameLoaded.Add(this, &ProgressManager::GameManager_OnGameLoaded);
    GameManager::OnGamePause.Add(this, &ProgressManager::GameManager_OnGamePause);
    GameManager::OnGameUnload.Add(this, &ProgressManager::AddSessionMinutes);
    GameManager::OnGameReturned.Add(this, &ProgressManager::CheckRetentionEvents);
    if (SavedGameMinutes >= LongestPlausibleMinutes)
        SavedGameMinutes = 0;
    _startSessionTime = DateTime::Now();
    if (FirstLaunchTime.Get() == DateTime() || FirstLaunchExactTime.Get() == DateTime()) {
        FirstLaunchTime = DateTime::Today();
        FirstLaunchExactTime = DateTime::Now();
    }
}

void ProgressManager::AddCoins(int addedCoins, const std::string& activityType, const std::string& screenName,
                               const std::string& purchaseId, int boughtAmount) {
    Coins += addedCoins;
    if (addedCoins < 0)
        TotalSpendCoins += -addedCoins;
    else
        TotalEarnedCoins += addedCoins;
    CoinsUpdate(addedCoins > 0);
    if (addedCoins > 0)
        OnCoinsEarned(addedCoins);
    SendCurrencyEvent("soft_currency", addedCoins, activityType, screenName, purchaseId, boughtAmount);
}

void ProgressManager::AddGems(int addedGems, const std::string& activityType, const std::string& screenName,
                              const std::string& purchaseId, int amount) {
    Gems += addedGems;
    if (addedGems < 0)
        TotalSpendGems += -addedGems;
    else
        TotalEarnedGems += addedGems;
    GemsUpdate(addedGems > 0);
    SendCurrencyEvent("hard_currency", addedGems, activityType, screenName, purchaseId, amount);
}

int ProgressManager::GetChestsCountByType(ChestsType type) const {
    return CustomPlayerPrefs::GetInt(KeyOf(type));
}

void ProgressManager::SetChestsCountByType(ChestsType type, int count) {
    CustomPlayerPrefs::SetInt(KeyOf(type), count);
}

void ProgressManager::AddChestsCountByType(ChestsType type, int count, const std::string& activityType,
                                           const std::string& category, const std::string& source) {
    SetChestsCountByType(type, std::max(0, GetChestsCountByType(type) + count));
    const std::string way = count <= 0 ? "" : activityType == "chests_shop" ? "buy/" : "receive_chest/";
    AnalyticsManager::Instance().SendItemFlowEvent(
        way + activityType + "/" + ChestInfo::AnalyticsName(type) + "_chest", count, activityType, category,
        source);
}

void ProgressManager::BattleFinish(LevelType levelType, bool isWinner) {
    SetBattleCount(GetBattleCount() + 1);
    BattlesCountBetweenOffset += -1;
    if (levelType == LevelType::StoryLevel && isWinner) {
        MapLevel += 1;
        MainStoryLevel += 1;
    }
    OnMatchEnded(GetBattleCount());
    if (isWinner || levelType == LevelType::OneVsOneLevel) {
        BattleCountWithSubscribtion += 1;
        CountWin(levelType);
    }
}

// With two players on one phone somebody always wins.
void ProgressManager::CountWin(LevelType levelType) {
    switch (levelType) {
        case LevelType::LevelTournament:
            if (!GetInGameAbTestData().isNewMissionsAchievementsAllowed)
                return;
            break;
        case LevelType::OneVsOneLevel:
        case LevelType::VsAILevel:
        case LevelType::Multiplayer:
        case LevelType::LevelTutorial:
        case LevelType::StoryLevel:
            break;
        default:
            return;
    }
    BattleWinCount += 1;
    OnMatchWin(BattleWinCount, levelType);
    if (levelType == LevelType::StoryLevel)
        StoryLevelCompleted();
}

void ProgressManager::SetBattleCount(int count) {
    _battleCount = count;
    SendUnlockedModes();
    AnalyticsManager::Instance().SetUserProperty("matches_count", std::to_string(count),
                                                 FirebaseAndAppmetrica);
}

void ProgressManager::SendUnlockedModes() const {
    if (IsFriendModeUnlocked())
        SendModeUnlock("vs_friend");
    if (IsOnlineModeUnlocked())
        SendModeUnlock("multiplayer");
    if (IsTournamentModeUnlocked())
        SendModeUnlock("tournament");
}

void ProgressManager::SetLevelNumber(int number) {
    if (number == _levelNumber)
        return;
    OnLevelNumberCnahged(number);
    _levelNumber = number;
}

void ProgressManager::SetNumberOfGoldChestsPurchased(int count) {
    _numberOfGoldChestsPurchased = count;
    OnGoldChestCountChagned();
}

bool ProgressManager::IsFriendModeUnlocked() const {
    return GetBattleCount() >= GetInGameAbTestData().BattleCountUnlockFriendMode;
}

bool ProgressManager::IsOnlineModeUnlocked() const {
    return GetBattleCount() >= GetInGameAbTestData().BattleCountUnlockOnlineMode;
}

bool ProgressManager::IsTournamentModeUnlocked() const {
    return int(GetOpenedTanks().size()) >= TanksNeedToUnlockTournamentMode(1);
}

int ProgressManager::TanksNeedToUnlockTournamentMode(int number) const {
    const InGameAbTestData& data = GetInGameAbTestData();
    return number == 3   ? data.TankCountForUnlockThirdTournamentMode
           : number == 2 ? data.TankCountForUnlockSecondTournamentMode
                         : data.TankCountForUnlockFirstTournamentMode;
}

int ProgressManager::GetTimeFromLevelTournament(int number) const {
    const InGameAbTestData& data = GetInGameAbTestData();
    switch (number) {
        case 1:
            return data.tournamentFirstCooldownInHour * 3600;
        case 2:
            return data.tournamentSecondCooldownInHour * 3600;
        case 3:
            return data.tournamentThirdCooldownInHour * 3600;
        default:
            return std::numeric_limits<int>::max();
    }
}

int ProgressManager::GetPriceResetLevelTournament(int number) const {
    const InGameAbTestData& data = GetInGameAbTestData();
    return number == 3   ? data.tournamentThirdPriceReset
           : number == 2 ? data.tournamentSecondPriceReset
                         : data.tournamentFirstPriceReset;
}

bool ProgressManager::IsAvailableTournament(int number) const {
    return DateTime::Now() - GetLastDateTournament(number) >= GetTimeFromLevelTournament(number);
}

DateTime ProgressManager::GetLastDateTournament(int number) const {
    return Saved<DateTime>(KeyOf("tournament_", number).c_str());
}

void ProgressManager::SetLastDateTournament(const DateTime& date, int number) {
    CustomPlayerPrefs::SetDateTime(KeyOf("tournament_", number), date);
}

std::vector<TankType> ProgressManager::GetUsedTank(int number) const {
    return GetSavedKinds<TankType>(KeyOf("used_tank_", number));
}

void ProgressManager::SetUsedTank(const std::vector<TankType>& tanks, int number) {
    SetSavedKinds(KeyOf("used_tank_", number), tanks);
}

bool ProgressManager::IsFirstOpenHangar() {
    Saved<bool> isFirst("first_open_hangar", true);
    const bool result = isFirst;
    isFirst = false;
    return result;
}

float ProgressManager::GetMinutesInCurrentSession() const {
    return float((DateTime::Now() - _startSessionTime) / 60);
}

void ProgressManager::AddSessionMinutes() {
    SavedGameMinutes += GetMinutesInCurrentSession();
    _startSessionTime = DateTime::Now();
}

void ProgressManager::GameManager_OnGameLoaded() {
    _startSessionTime = DateTime::Now();
    TotalSessionsCount += 1;
    CheckRetentionEvents();
}

void ProgressManager::GameManager_OnGamePause(bool isPaused) {
    if (isPaused)
        AddSessionMinutes();
    else
        _startSessionTime = DateTime::Now();
}

void ProgressManager::CheckRetentionEvents() {
    const double hours = (DateTime::Now() - FirstLaunchExactTime) / 3600;
    const int days =
        hours > FIRST_DAY_RETENTION_HOURS_OFFSET ? int((DateTime::Today() - FirstLaunchTime) / 86400) : 0;
    if (std::ranges::find(RetentionDays, days) != std::end(RetentionDays))
        LastSendedRetentionDay = days;
}

}
