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

/// Whatever the player has earned, opened and seen. All windows and matches read and change it here:
///
///     ProgressManager& progress = ProgressManager::Instance();
///     if (progress.IsPassedFistMatchTutorial)
///         progress.AddCoins(120, "match", "ResultPopup");
class ProgressManager : public SingletonComponent<ProgressManager>, public SavedProgress, public PlayTime {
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
    std::map<WeaponType, WeaponBarInfo> GetAllWeaponsLevels()
        const;  ///< Also of weapons that are not opened.

    // Stores levels and cards without a report or an event.
    void SetTankInfo(TankType tankType, int newLevel, int cardsCount);
    void SetWeaponInfo(WeaponType weaponType, int newLevel, int cardsCount);
    void SetWeaponLevel(WeaponType weaponType, int newLevel);
    void AppendWeaponLevel(WeaponType weaponType, int appendLevelValue);

    // Stores the number of cards and reports the change. The texts are for reports: what happened, to what
    // kind of thing, and where.
    void SetTankCardsCount(TankType tankType, int newCardsCount, const std::string& activityType,
                           const std::string& category, const std::string& source);
    void SetWeaponCardsCount(WeaponType weaponType, int newCardsCount, const std::string& activityType,
                             const std::string& category, const std::string& source);

    /// The tanks that the player may drive, in the order of the catalogue.
    std::vector<TankType> GetOpenedTanks() const;

    /// The weapons of all opened tanks, each once.
    std::vector<WeaponType> GetOpenedWeapons() const;

    /// Counts a tank that the player is about to get, with its weapons.
    void AddNewTank(TankType tankType);
    void AddNewWeapon(WeaponType weaponType);

    /// Raises the level by one if the player has the weapon already.
    void AddWeaponByType(WeaponType weaponType, bool isNewNotPlayedWeapon);

    // Weapons that the player has got and not yet fired.
    std::vector<WeaponType> GetNewOpenNotPlayedWeapons() const;
    void AddNewNotPlayedWeapon(WeaponType weaponType);
    void RemoveNewPlayedWeapon(const std::vector<WeaponType>& weapons);

    /// Pays cards and coins for the next level. Returns whether that was possible.
    bool UpgradeTank(TankType tankType);
    bool UpgradeWeapon(WeaponType weaponType);
    bool IsTankUpgradeAvailable(TankType tankType, bool withoutCoins) const;
    bool IsTankUpgradeAvailable(const GUITank& guiTank, bool withoutCoins) const;
    bool IsWeaponUpgradeAvailable(WeaponType weaponType, bool withoutCoins) const;

    /// Whether the tank or any of its weapons can be upgraded.
    bool IsWeaponUpgradeAvailableAtTank(TankType type, bool withoutCoins) const;

    /// Whether any weapon has enough cards for its next level. The two fields name it then, for the tutorial.
    bool IsAvailableTutorialUpgradeWeapon();
    WeaponType AvailableTutorialWeaponType{};
    TankType AvailableTutorialTankType{};

    /// Whether the player could buy a second tank.
    bool IsAvailableTutorialBuyTank() const;

    // What the player has done with a tank, and the achievements that were claimed for it.
    int GetTankWins(TankType tankType) const;
    void SetTankWins(TankType tankType, int value);
    void IncTankWins(TankType tankType);
    int GetTankDestroys(TankType tankType) const;
    void SetTankDestroys(TankType tankType, int value);
    void IncTankDestroys(TankType tankType);
    int GetTankAchievementLevel(TankAchievementType achievementType, TankType tankType) const;
    void SetTankAchievementLevel(TankAchievementType achievementType, TankType tankType, int level);

    // Whether the tank has got something that its badge in the garage should show.
    bool GetTankUpgradeNotification(TankType tankType) const;
    void SetTankUpgradeNotification(bool inValue, TankType tankType);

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

    // The three tournaments, numbered from 1. After one of them the player waits, unless gems end the pause.
    int TanksNeedToUnlockTournamentMode(int levelTournament) const;
    bool IsAvailableTournament(int tournamentNumber) const;
    int GetTimeFromLevelTournament(int levelTournament) const;  ///< The length of the pause in seconds.
    int GetPriceResetLevelTournament(int levelTournament) const;
    bool IsEnableResetTournament() const;
    bool IsTournamentsAvailableToReset() const { return true; }
    DateTime GetLastDateTournament(int tournamentNumber) const;
    void SetLastDateTournament(const DateTime& inValue, int tournamentNumber);

    // The two tanks of a tournament, which rest during its pause.
    std::vector<TankType> GetUsedTank(int tournamentNumber) const;
    void SetUsedTank(const std::vector<TankType>& tankTypes, int tournamentNumber);
    void ClearUsedTank(int tournamentNumber) { SetUsedTank({}, tournamentNumber); }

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

    /// A tank or weapon that is upgraded, as reports call it.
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
