#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"
#include "progress/PlayTime.h"
#include "progress/SavedProgress.h"
#include "progress/TankUpgradeInfo.h"
#include "progress/WeaponBarInfo.h"
#include "progress/WeaponUpgradeInfo.h"
#include "services/remote_config/InGameAbTestData.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(ChestsType)
DECLARE_ENUM(LevelType)
DECLARE_ENUM(TankAchievementType)
DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class GUITank;

/// Everything that the player has earned, opened and seen. All windows and matches read and change it here:
///
///     ProgressManager& progress = ProgressManager::Instance();
///     if (progress.IsPassedFistMatchTutorial)
///         progress.AddCoins(120, "match", "ResultPopup");
class ProgressManager : public SingletonComponent<ProgressManager>, public SavedProgress, public PlayTime {
    FIELDS(ProgressManager, SingletonComponent<ProgressManager>, startOpenedWeaponTypes, startOpenedTankTypes)

public:
    // The first two pass true if the number has grown.
    inline static Event<bool> CoinsUpdate;
    inline static Event<bool> GemsUpdate;
    inline static Event<float> OnCoinsEarned;
    inline static Event<TankType> OnTankAdded;
    inline static Event<int> OnTankUpgraded;  ///< Passes the new level.
    inline static Event<int> OnWeaponUpgraded;
    inline static Event<TankType> OnTankCardsCountChanged;
    inline static Event<> OnWeaponCardsChanged;
    inline static Event<> OnAchievementProgress;
    inline static Event<> OnGoldChestCountChagned;
    inline static Event<> OnOpenFreeChest;
    inline static Event<int> OnMatchEnded;           ///< Passes the number of all battles so far.
    inline static Event<int, LevelType> OnMatchWin;  ///< Passes BattleWinCount.
    inline static Event<> StoryLevelCompleted;
    inline static Event<int> OnLevelNumberCnahged;
    inline static Event<> OnAbTestInitialized;  ///< Raised when the remote settings can be read.

    // Weapons and tanks that every player has from the first start.
    std::vector<WeaponType> startOpenedWeaponTypes;
    std::vector<TankType> startOpenedTankTypes;

    InGameAbTestData& GetInGameAbTestData() const { return *_inGameAbTestData; }  ///< The remote settings.

    // A negative number takes coins or gems away, even below 0: check first whether the player can pay. The
    // other arguments are for reports: why, in which window, what was bought and how many.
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

    // The levels and cards of each tank and weapon. Tanks begin at level 0, weapons at 1.
    int GetTankLevel(TankType tankType) const;
    int GetTankCardsCount(TankType tankType) const;
    int GetWeaponLevel(WeaponType weaponType) const;
    int GetWeaponCardsCount(WeaponType weaponType) const;
    std::map<TankType, TankUpgradeInfo> GetTankLevels() const { return GetTankLevels(GetOpenedTanks()); }
    std::map<TankType, TankUpgradeInfo> GetTankLevels(const std::vector<TankType>& tankTypes) const;
    std::map<WeaponType, WeaponBarInfo> GetWeaponsLevels() const {
        return GetWeaponLevels(GetOpenedWeapons());
    }
    std::map<WeaponType, WeaponBarInfo> GetWeaponLevels(const std::vector<WeaponType>& weaponTypes) const;
    std::map<WeaponType, WeaponBarInfo> GetAllWeaponsLevels() const;  ///< Also those that aren't opened.

    // Store levels and cards without sending a report or raising an event.
    void SetTankInfo(TankType tankType, int newLevel, int cardsCount);
    void SetWeaponInfo(WeaponType weaponType, int newLevel, int cardsCount);
    void SetWeaponLevel(WeaponType weaponType, int newLevel);
    void AppendWeaponLevel(WeaponType weaponType, int appendLevelValue);

    // Store the number of cards, and report why it changes, the kind of the cards, and where they come from.
    void SetTankCardsCount(TankType tankType, int newCardsCount, const std::string& activityType,
                           const std::string& category, const std::string& source);
    void SetWeaponCardsCount(WeaponType weaponType, int newCardsCount, const std::string& activityType,
                             const std::string& category, const std::string& source);

    std::vector<TankType> GetOpenedTanks() const;  ///< In the order of the catalogue.

    std::vector<WeaponType> GetOpenedWeapons() const;  ///< Those of all opened tanks, each once.

    /// Counts a new tank and opens its weapons. Ignores open tanks: call this before storing the purchase.
    void AddNewTank(TankType tankType);
    void AddNewWeapon(WeaponType weaponType);

    /// Opens a weapon. If the player has the weapon already, raises its level by one.
    void AddWeaponByType(WeaponType weaponType, bool isNewNotPlayedWeapon);

    // New weapons that the player has not fired yet.
    std::vector<WeaponType> GetNewOpenNotPlayedWeapons() const;
    void AddNewNotPlayedWeapon(WeaponType weaponType);
    void RemoveNewPlayedWeapon(const std::vector<WeaponType>& weapons);

    /// Pays cards and coins for the next level of a tank or weapon. Returns false if the player can't pay.
    bool UpgradeTank(TankType tankType);
    bool UpgradeWeapon(WeaponType weaponType);

    // If withoutCoins is true, only the cards count.
    bool IsTankUpgradeAvailable(TankType tankType, bool withoutCoins) const;
    bool IsTankUpgradeAvailable(const GUITank& guiTank, bool withoutCoins) const;
    bool IsWeaponUpgradeAvailable(WeaponType weaponType, bool withoutCoins) const;

    /// Whether the tank or any of its weapons can be upgraded.
    bool IsWeaponUpgradeAvailableAtTank(TankType type, bool withoutCoins) const;

    /// Whether any weapon has enough cards for its next level. Stores the first such weapon and its tank,
    /// which are never read:
    bool IsAvailableTutorialUpgradeWeapon();
    WeaponType AvailableTutorialWeaponType{};
    TankType AvailableTutorialTankType{};

    /// Whether the player has only one tank, and enough coins for another. Not called.
    bool IsAvailableTutorialBuyTank() const;

    // Wins and destroyed opponents of a tank, and the levels of its achievements that the player has claimed.
    int GetTankWins(TankType tankType) const;
    void SetTankWins(TankType tankType, int value);
    void IncTankWins(TankType tankType);
    int GetTankDestroys(TankType tankType) const;
    void SetTankDestroys(TankType tankType, int value);
    void IncTankDestroys(TankType tankType);
    int GetTankAchievementLevel(TankAchievementType achievementType, TankType tankType) const;
    void SetTankAchievementLevel(TankAchievementType achievementType, TankType tankType, int level);

    // Whether the tank has ever received cards. Never read.
    bool GetTankUpgradeNotification(TankType tankType) const;
    void SetTankUpgradeNotification(bool inValue, TankType tankType);

    // The next daily gift, and the time of the previous one. Game events count their own gifts separately.
    Saved<int> NextGiftNumber() const;
    Saved<DateTime> LastGiftDate() const;

    /// Counts a match. After a victory in the story, also gives the level's chest and opens the next level.
    void BattleFinish(LevelType levelType, bool isWinner);
    int GetBattleCount() const { return _battleCount; }
    void SetBattleCount(int count);

    int GetLevelNumber() const { return _levelNumber; }
    void SetLevelNumber(int number);
    int GetNumberOfGoldChestsPurchased() const { return _numberOfGoldChestsPurchased; }
    void SetNumberOfGoldChestsPurchased(int count);

    // Whether game modes are open. Tournaments need a number of tanks, the others a number of battles.
    bool IsFriendModeUnlocked() const;
    bool IsOnlineModeUnlocked() const;
    bool IsTournamentModeUnlocked() const;
    int GetMatchesToUnlockFriendMode() const;
    int GetMatchesToUnlockOnlineMode() const;

    // The three tournaments, numbered from 1. After a victory there is a pause, which gems can end.
    int TanksNeedToUnlockTournamentMode(int levelTournament) const;
    bool IsAvailableTournament(int tournamentNumber) const;
    int GetTimeFromLevelTournament(int levelTournament) const;  ///< Seconds of the pause.
    int GetPriceResetLevelTournament(int levelTournament) const;
    bool IsEnableResetTournament() const;
    bool IsTournamentsAvailableToReset() const { return true; }
    DateTime GetLastDateTournament(int tournamentNumber) const;
    void SetLastDateTournament(const DateTime& inValue, int tournamentNumber);

    // The two tanks that have won a tournament. They can't enter any tournament until its pause is over.
    std::vector<TankType> GetUsedTank(int tournamentNumber) const;
    void SetUsedTank(const std::vector<TankType>& tankTypes, int tournamentNumber);
    void ClearUsedTank(int tournamentNumber) { SetUsedTank({}, tournamentNumber); }

    // Reports that a game mode has opened. Each mode is reported only once.
    void SendEventUnlockMultiplayerFriendMode() const;
    void SendEventUnlockTournamentMode() const;

    // True only once: in the first call, and for game modes in the first call after the mode has opened. Only
    // IsFirstOpenHangar is called.
    bool IsFirstOpenHangar();
    bool IsFriendModeUnlockedInFirst();
    bool IsOnlineModeUnlockedInFirst();
    bool IsTournamentModeUnlockedInFirst();

    bool IsRateUsWasOpened() const { return _isRateUsWasOpened; }
    void SetRateUsWasOpened() { _isRateUsWasOpened = true; }

    DateTime GetLastOfferwallEnter() const;
    void SetLastOfferwallEnter(const DateTime& date);
    /// The first call stores its time. ProposalManager counts the wait for the offer wall from that time.
    DateTime GetOfferWallFirstDate();

    std::string GetUserNickname() const;
    void SetUserNickname(const std::string& name);

    // Values that aren't stored, and begin anew with each start of the game.
    int CurrentSessionMatchesCount = 0;
    int PreviousStoryModeLevelNumber = 0;
    /// Coins that the player has, but that still fly to the counter, which doesn't include them yet.
    int CoinsOnTheWay = 0;
    std::vector<TankType> PlayedTanks;
    bool IsWeaponOpenPopupShowedFromRoulette = false;
    bool IsWeaponOpenPopupShowedAfterAd = false;  ///< Never read.

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnDestroy() override;

private:
    void Construct(InGameAbTestData* inGameAbTestData);
    void OpenWhatIsFree();
    void AddStoryGift();
    void CountWin(LevelType levelType);

    /// An upgraded tank or weapon as analytics reports describe it.
    struct Item {
        std::string kind;
        std::string name;
        TankType tank;
    };
    void PayUpgrade(const Item& item, const WeaponUpgradeInfo& price);
    void ReportUpgrade(const Item& item, const WeaponUpgradeInfo& price, int newLevel) const;
    bool HasCardsFor(WeaponType type, bool withoutCoins) const;

    void GameManager_OnGameLoaded();

    Saved<int> _battleCount{"Battles"};
    Saved<int> _levelNumber{"level_number", 1};
    Saved<int> _numberOfGoldChestsPurchased{"number_of_gold_chests_purchased"};
    Saved<bool> _isRateUsWasOpened{"rate_us_was_opened"};

    std::shared_ptr<InGameAbTestData> _inGameAbTestData = std::make_shared<InGameAbTestData>();
};
}
