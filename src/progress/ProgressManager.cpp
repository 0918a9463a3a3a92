#include "progress/ProgressManager.h"

#include "progress/SavedNumbers.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(ProgressManager)

namespace {

constexpr float LongestPlausibleMinutes = 100.0f * 365 * 24 * 60;

std::string KeyOf(ChestsType type) {
    return std::string(NameOf(type)) + "_chest";
}

std::string KeyOf(const char* name, int tournament) {
    return name + std::to_string(tournament);
}

}

void ProgressManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (SavedGameMinutes >= LongestPlausibleMinutes)
        SavedGameMinutes = 0;
    _startSessionTime = DateTime::Now();
    if (FirstLaunchTime.Get() == DateTime() || FirstLaunchExactTime.Get() == DateTime()) {
        FirstLaunchTime = DateTime::Today();
        FirstLaunchExactTime = DateTime::Now();
    }
}

void ProgressManager::AddCoins(int addedCoins, const std::string&, const std::string&, const std::string&,
                               int) {
    Coins += addedCoins;
    if (addedCoins < 0)
        TotalSpendCoins += -addedCoins;
    else
        TotalEarnedCoins += addedCoins;
    CoinsUpdate(addedCoins > 0);
    if (addedCoins > 0)
        OnCoinsEarned(addedCoins);
}

void ProgressManager::AddGems(int addedGems, const std::string&, const std::string&, const std::string&,
                              int) {
    Gems += addedGems;
    if (addedGems < 0)
        TotalSpendGems += -addedGems;
    else
        TotalEarnedGems += addedGems;
    GemsUpdate(addedGems > 0);
}

int ProgressManager::GetChestsCountByType(ChestsType type) const {
    return CustomPlayerPrefs::GetInt(KeyOf(type));
}

void ProgressManager::SetChestsCountByType(ChestsType type, int count) {
    CustomPlayerPrefs::SetInt(KeyOf(type), count);
}

void ProgressManager::AddChestsCountByType(ChestsType type, int count, const std::string&, const std::string&,
                                           const std::string&) {
    SetChestsCountByType(type, std::max(0, GetChestsCountByType(type) + count));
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
    return CustomPlayerPrefs::GetDateTime(KeyOf("tournament_", number));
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

}
