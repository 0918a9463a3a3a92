#pragma once

#include "foundation/DateTime.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
DECLARE_ENUM(OpenButtonType)
DECLARE_ENUM(ProposalPopupType)
DECLARE_ENUM(ProposalState)
DECLARE_ENUM(ProposalType)
DECLARE_ENUM(ResultScreenType)
DECLARE_ENUM(RouletteChestType)
class ProposalBase;

/// Decides what the menu and the result of a match offer, and which window may interrupt: the first possible
/// one in a list of priorities. Also measures the wait for the next gift, free chest and the like.
class ProposalManager : public SingletonComponent<ProposalManager> {
    FIELDS(ProposalManager, SingletonComponent<ProposalManager>, proposalsPriority, proposalsTemplates,
           proposalPopupMenuPriority, proposalPopupResultPriority, minMatchesForTimerChest,
           minutesFirstTimerChest, matchesWithFreeChestOnResult, battlesForChestShopButton,
           sessionsForUpgradeButton, battlesForUpgradeButton, hoursNextPopup, battlesForFirstInstagram,
           battlesForSecondInstagram, instagramGemsReward, instagramCoinsReward, battlesForInvite,
           invitesCountForReward, startSessionNumber, inviteGemsReward, inviteCoinsReward,
           hoursToShowOfferWall, hoursToShowNextOfferWallProposal, battlesForBanner,
           battlesForAdsByResultChest, minutesInGameForRateUs, minutesFromLastForRateUs)

public:
    /// Raised every second with the rest of the wait for the menu's current offer, such as "05 : 12 : 40".
    inline static Event<const std::string&, ProposalType> ProposalTimeChange;

    /// Raised when the player opens a chest with the button that offers it.
    inline static Event<> OnChestOpened;

    std::vector<ProposalType> proposalsPriority;
    std::vector<Template<ProposalBase>> proposalsTemplates;  ///< Templates of the buttons for the offers.
    std::vector<ProposalPopupType> proposalPopupMenuPriority;
    std::vector<ProposalPopupType> proposalPopupResultPriority;

    int minMatchesForTimerChest = 1;
    float minutesFirstTimerChest = 0;
    int matchesWithFreeChestOnResult = 3;
    int battlesForChestShopButton = 5;
    int sessionsForUpgradeButton = 5;
    int battlesForUpgradeButton = 5;

    // When the player is asked to follow the game's page or to invite friends, and the rewards.
    float hoursNextPopup = 24;
    int battlesForFirstInstagram = 5;
    int battlesForSecondInstagram = 5;
    int instagramGemsReward = 20;     ///< Never read.
    int instagramCoinsReward = 3000;  ///< Never read.
    int battlesForInvite = 5;         ///< Matches since the game was last started.
    int invitesCountForReward = 3;
    int startSessionNumber = 2;
    int inviteGemsReward = 20;
    int inviteCoinsReward = 3000;

    // Hours until the offer wall, which gives gems for trying other games, and until it is advertised again.
    float hoursToShowOfferWall = 48;
    float hoursToShowNextOfferWallProposal = 72;

    // Never read: remote settings say when banners, advertisements and the request for a rating come.
    int battlesForBanner = 3;
    int battlesForAdsByResultChest = 5;
    int minutesInGameForRateUs = 10;
    int minutesFromLastForRateUs = 60;

    ResultScreenType resultScreenType{};       ///< Result of the player's latest match.
    ProposalState CurrentState{};              ///< While this is Open, ProposalTimeChange isn't raised.
    bool IsNotificationPopupNeedShow = false;  ///< If true, the player can be asked to allow notifications.

    /// The time on the player's device. The pauses of gifts, chests, cards, missions and tournaments use it.
    static DateTime DateTimeNowWithOffSet() { return DateTime::Now(); }

    /// Seconds that are left of a pause, or 0. If the clock was set back meanwhile, the pause lasts longer.
    static double GetTimeNeed(double pauseSeconds, const DateTime& since);

    /// Returns a text like "05 : 12 : 40", or after the pause one that says that the offer is available.
    std::string GetProposalTimeString(double seconds) const;
    static std::string ConvertTimeSpanToString(double seconds);    ///< Whole days are dropped.
    static std::string ConvertSecondsToStringHHMMSS(int seconds);  ///< Like "30:12:40".
    static std::string ConvertSecondsToStringDDHHMM(int seconds);  ///< Like "01d : 06h : 12m".

    ProposalType GetProposalType() const;
    /// Returns the button for an offer, or an empty template if the offer has no button.
    Template<ProposalBase> GetProposalTemplateWithType(ProposalType type) const;
    bool ProposalMenuConditionByType(ProposalType type) const;
    double ProposalTimeNeedWithType(ProposalType type) const;  ///< Seconds until the offer is ready.

    ProposalPopupType GetProposalPopupType() const;
    bool ProposalPopupConditionByType(ProposalPopupType type) const;
    void ShowProposalPopupWithType(ProposalPopupType type);

    // The timer chest: a free chest that comes back every few minutes.
    bool IsTimerChestAvailable() const;
    double GetTimerChestTimeNeed() const;  ///< Returns the seconds until the next timer chest.
    float GetMinutesBetweenTimerChest() const;

    // Whether the menu may show an offer or a button.
    bool IsGiftAvailable() const;
    bool IsVideoChestAvailable() const;
    bool IsOwnedChestsAvailable() const;
    bool IsChestShopProposalAvailable() const;  ///< Only if no chest can be opened.
    bool IsChestShopButtonAvailable() const;
    bool IsUpgradeButtonAvailable() const;
    bool ShouldDailyMissionButtonShow() const;

    // Whether a window may appear between two matches, and the seconds until its pause is over. The number of
    // battles since the last window isn't checked here.
    bool IsRateUsAvailable() const;
    bool IsNotifyPopupAvailable() const;
    bool IsFirstInstagramAvailable() const;
    bool IsSecondInstagramAvailable() const;
    bool IsInviteAvailable() const;
    double GetPopupRateUsTimeNeed() const;
    double GetPopupInstagramTimeNeed() const;
    double GetPopupSecondInstagramTimeNeed() const;
    double GetPopupInviteTimeNeed() const;

    // The game has no offer wall yet, so the first two functions always return false.
    bool IsOfferWallAvailable() const { return false; }
    bool IsOfferWallProposalAvailable() const { return false; }
    double GetOfferWallTimeNeed() const;
    double GetOfferWallProposalTimeNeed() const;

    // The chest after a match: its kind, and the button that opens it. The type of the result is ignored.
    OpenButtonType GetResultOpenButtonType(ResultScreenType type) const;
    RouletteChestType GetRouletteChestType() const;

    void OnEnable() override;
    void OnFrame() override;

private:
    bool HasFreeResultChest() const;
    void GameManager_OnGameStateChanged(GameState previous, GameState state);

    float _secondsSinceUpdate = 0;
};

}
