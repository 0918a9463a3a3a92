#pragma once

#include "battle/LevelType.h"
#include "foundation/SingletonComponent.h"
#include "progress/Arsenal.h"
#include "progress/ChestsType.h"
#include "services/InGameAbTestData.h"

namespace GameFlow {

/// Whatever the player has earned, opened and seen. All windows and matches read and change it here:
///
///     ProgressManager& progress = ProgressManager::Instance();
///     if (progress.IsPassedFistMatchTutorial)
///         progress.AddCoins(120, "match", "ResultPopup");
class ProgressManager : public SingletonComponent<ProgressManager>, public Arsenal {
    FIELDS(ProgressManager, SingletonComponent<ProgressManager>)

public:
    inline static Event<bool> CoinsUpdate;  ///< Whether there are more now.
    inline static Event<bool> GemsUpdate;
    inline static Event<float> OnCoinsEarned;
    inline static Event<TankType> OnTankAdded;
    inline static Event<int> OnTankUpgraded;  ///< The new level.
    inline static Event<int> OnWeaponUpgraded;
    inline static Event<TankType> OnTankCardsCountChanged;
    inline static Event<> OnWeaponCardsChanged;
    inline static Event<> OnGoldChestCountChagned;
    inline static Event<> OnOpenFreeChest;
    inline static Event<int> OnMatchEnded;           ///< All battles so far.
    inline static Event<int, LevelType> OnMatchWin;  ///< All wins so far.
    inline static Event<> StoryLevelCompleted;
    inline static Event<int> OnLevelNumberCnahged;

    /// What is tuned from afar.
    InGameAbTestData& GetInGameAbTestData() const { return *_abTestData; }

    // The last arguments are for reports: why, in which window, what was bought and how many. Callers check
    // before whether there is enough: the balance may fall below zero.
    void AddCoins(int addedCoins, const std::string& activityType, const std::string& screenName,
                  const std::string& purchaseId = {}, int boughtAmount = 0);
    void AddGems(int addedGems, const std::string& activityType, const std::string& screenName,
                 const std::string& purchaseId = {}, int amount = 0);

    int GetChestsCountByType(ChestsType type) const;
    void SetChestsCountByType(ChestsType type, int count);
    void AddChestsCountByType(ChestsType type, int count, const std::string& activityType,
                              const std::string& category, const std::string& source);

    /// Counts a match and, if it was won, leads on through the story.
    void BattleFinish(LevelType levelType, bool isWinner);
    int GetBattleCount() const { return _battleCount; }
    void SetBattleCount(int count);

    int GetLevelNumber() const { return _levelNumber; }
    void SetLevelNumber(int number);
    int GetNumberOfGoldChestsPurchased() const { return _numberOfGoldChestsPurchased; }
    void SetNumberOfGoldChestsPurchased(int count);

    // Modes open with battles or tanks.
    bool IsFriendModeUnlocked() const;
    bool IsOnlineModeUnlocked() const;
    bool IsTournamentModeUnlocked() const;
    void SendUnlockedModes() const;  ///< Reports each once.

    // Tournaments 1 to 3. The two tanks of each rest until it may be played again.
    int TanksNeedToUnlockTournamentMode(int number) const;
    int GetTimeFromLevelTournament(int number) const;  ///< Seconds.
    int GetPriceResetLevelTournament(int number) const;
    bool IsAvailableTournament(int number) const;
    DateTime GetLastDateTournament(int number) const;
    void SetLastDateTournament(const DateTime& date, int number);
    std::vector<TankType> GetUsedTank(int number) const;
    void SetUsedTank(const std::vector<TankType>& tanks, int number);
    void ClearUsedTank(int number) { SetUsedTank({}, number); }

    /// True when asked for the first time.
    bool IsFirstOpenHangar();

    // Since the game was started.
    float GetMinutesInCurrentSession() const;  ///< Since the last pause.
    float GetTotalGameMinutes() const { return SavedGameMinutes + GetMinutesInCurrentSession(); }
    float GetTimeInCurrentSession() const { return float(Time::RealNow()); }  ///< Seconds, without pauses.
    int CurrentSessionMatchesCount = 0;
    int PreviousStoryModeLevelNumber = 0;
    std::vector<TankType> PlayedTanks;
    bool IsWeaponOpenPopupShowedFromRoulette = false;
    bool IsWeaponOpenPopupShowedAfterAd = false;

    void OnCreate() override;

private:
    void CountWin(LevelType levelType);
    void CheckRetentionEvents();
    void AddSessionMinutes();

    void GameManager_OnGameLoaded();
    void GameManager_OnGamePause(bool isPaused);

    Saved<int> _battleCount{"Battles"};
    Saved<int> _levelNumber{"level_number", 1};
    Saved<int> _numberOfGoldChestsPurchased{"number_of_gold_chests_purchased"};

    std::shared_ptr<InGameAbTestData> _abTestData = std::make_shared<InGameAbTestData>();
    DateTime _startSessionTime;
};

}
