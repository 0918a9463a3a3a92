#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"
#include "progress/Arsenal.h"
#include "progress/PlayTime.h"
#include "progress/Tournaments.h"
#include "services/remote_config/InGameAbTestData.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
DECLARE_ENUM(LevelType)

/// Whatever the player has earned, opened and seen. All windows and matches read and change it here:
///
///     ProgressManager& progress = ProgressManager::Instance();
///     if (progress.IsPassedFistMatchTutorial)
///         progress.AddCoins(120, "match", "ResultPopup");
class ProgressManager : public SingletonComponent<ProgressManager>,
                        public Arsenal,
                        public PlayTime,
                        public Tournaments {
    FIELDS(ProgressManager, SingletonComponent<ProgressManager>, startOpenedWeaponTypes, startOpenedTankTypes)

public:
    inline static Event<bool> CoinsUpdate;  ///< Whether there are more now.
    inline static Event<bool> GemsUpdate;
    inline static Event<float> OnCoinsEarned;
    inline static Event<TankType> OnTankAdded;
    inline static Event<int> OnTankUpgraded;  ///< The new level.
    inline static Event<int> OnWeaponUpgraded;
    inline static Event<TankType> OnTankCardsCountChanged;
    inline static Event<> OnWeaponCardsChanged;
    inline static Event<> OnAchievementProgress;
    inline static Event<> OnGoldChestCountChagned;
    inline static Event<> OnOpenFreeChest;
    inline static Event<int> OnMatchEnded;           ///< All battles so far.
    inline static Event<int, LevelType> OnMatchWin;  ///< BattleWinCount.
    inline static Event<> StoryLevelCompleted;
    inline static Event<int> OnLevelNumberCnahged;
    inline static Event<> OnAbTestInitialized;  ///< What is tuned from afar can be read.

    // What everybody has from the first start on.
    std::vector<WeaponType> startOpenedWeaponTypes;
    std::vector<TankType> startOpenedTankTypes;

    /// What is tuned from afar.
    InGameAbTestData& GetInGameAbTestData() const { return *_inGameAbTestData; }

    // The last arguments are for reports: why, in which window, what was bought and how many. Callers check
    // before whether there is enough: the balance may fall below zero.
    void AddCoins(int addedCoins, const std::string& activityType, const std::string& screenName,
                  const std::string& purchaseId = {}, int boughtAmount = 0);
    void AddGems(int addedGems, const std::string& activityType, const std::string& screenName,
                 const std::string& purchaseId = {}, int amount = 0);
    bool IsEnoughCoinsForGoldChest() const;

    int GetChestsCountByType(ChestsType type) const;
    void SetChestsCountByType(ChestsType type, int count);
    void AddChestsCountByType(ChestsType type, int count, const std::string& activityType,
                              const std::string& category, const std::string& source);
    void OnOnOpenFreeChest() const { OnOpenFreeChest(); }

    // The daily gifts. An event can have some of its own, which are counted apart.
    Saved<int> NextGiftNumber() const;
    Saved<DateTime> LastGiftDate() const;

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
    int GetMatchesToUnlockFriendMode() const;
    int GetMatchesToUnlockOnlineMode() const;

    // Reported once in the player's life.
    void SendEventUnlockMultiplayerFriendMode() const;
    void SendEventUnlockTournamentMode() const;

    // True when asked for the first time; for a mode, when it is open.
    bool IsFirstOpenHangar();
    bool IsFriendModeUnlockedInFirst();
    bool IsOnlineModeUnlockedInFirst();
    bool IsTournamentModeUnlockedInFirst();

    bool IsRateUsWasOpened() const { return _isRateUsWasOpened; }
    void SetRateUsWasOpened() { _isRateUsWasOpened = true; }

    DateTime GetLastOfferwallEnter() const;
    void SetLastOfferwallEnter(const DateTime& date);
    DateTime GetOfferWallFirstDate();  ///< The moment of the first question.

    std::string GetUserNickname() const;
    void SetUserNickname(const std::string& name);

    // Since the game was started.
    int CurrentSessionMatchesCount = 0;
    int PreviousStoryModeLevelNumber = 0;
    int CoinsOnTheWay = 0;  ///< The player has them, but still sees them fly: counters leave them out.
    std::vector<TankType> PlayedTanks;
    bool IsWeaponOpenPopupShowedFromRoulette = false;
    bool IsWeaponOpenPopupShowedAfterAd = false;

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;
    void OnDestroy() override;

private:
    void Construct(InGameAbTestData* inGameAbTestData);
    void OpenWhatIsFree();
    void AddStoryGift();
    void CountWin(LevelType levelType);

    void GameManager_OnGameLoaded();

    Saved<int> _battleCount{"Battles"};
    Saved<int> _levelNumber{"level_number", 1};
    Saved<int> _numberOfGoldChestsPurchased{"number_of_gold_chests_purchased"};
    Saved<bool> _isRateUsWasOpened{"rate_us_was_opened"};

    std::shared_ptr<InGameAbTestData> _inGameAbTestData = std::make_shared<InGameAbTestData>();
};

}
