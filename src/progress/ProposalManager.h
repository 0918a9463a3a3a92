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

/// Decides what the menu and the result of a match offer to the player, and which window may interrupt. Each
/// decision has a list of priorities, from which the first possible entry is chosen. Also measures how long
/// the player has to wait for the next gift, free chest and the like.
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
    /// Raised every second with the time that the player still has to wait for the menu's current offer, such
    /// as a free chest. The time is a text for the player, like "05 : 12 : 40".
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

    // These fields say when the player is asked to follow the game's page or to invite friends, and what the
    // rewards are.
    float hoursNextPopup = 24;
    int battlesForFirstInstagram = 5;
    int battlesForSecondInstagram = 5;
    int instagramGemsReward = 20;     ///< Not used.
    int instagramCoinsReward = 3000;  ///< Not used.
    /// Matches since the start of the game after which the player is asked to invite friends.
    int battlesForInvite = 5;
    int invitesCountForReward = 3;
    int startSessionNumber = 2;
    int inviteGemsReward = 20;
    int inviteCoinsReward = 3000;

    // These fields are the pauses, in hours, before the game shows an offer wall (a window that offers gems
    // for trying other games) and before it advertises the offer wall again.
    float hoursToShowOfferWall = 48;
    float hoursToShowNextOfferWallProposal = 72;

    // Numbers of battles and minutes before banners, advertisements and the request for a rating. Not used:
    // remote settings have replaced these fields.
    int battlesForBanner = 3;
    int battlesForAdsByResultChest = 5;
    int minutesInGameForRateUs = 10;
    int minutesFromLastForRateUs = 60;

    ResultScreenType resultScreenType{};  ///< Result of the player's latest match.
    /// ProposalState::Open while the chest that the menu offers to the player is opening, otherwise None.
    /// ProposalTimeChange isn't raised while the chest opens.
    ProposalState CurrentState{};
    bool IsNotificationPopupNeedShow = false;  ///< If true, the player can be asked to allow notifications.

    /// The time on the player's device. The pauses of gifts, chests, cards, missions and tournaments use it.
    static DateTime DateTimeNowWithOffSet() { return DateTime::Now(); }

    /// Returns the seconds that are left of a pause which began at a stored time, or 0 if it is over. If the
    /// stored time is in the future, because the clock was changed, the pause lasts longer.
    static double GetTimeNeed(double pauseSeconds, const DateTime& since);

    /// Returns the rest of a pause as a text like "05 : 12 : 40", or a text saying that the offer is
    /// available.
    std::string GetProposalTimeString(double seconds) const;
    static std::string ConvertTimeSpanToString(double seconds);
    /// Returns the time as a text like "30:12:40".
    static std::string ConvertSecondsToStringHHMMSS(int seconds);
    /// Returns the time as a text like "01d : 06h : 12m".
    static std::string ConvertSecondsToStringDDHHMM(int seconds);

    ProposalType GetProposalType() const;
    /// Returns the button for an offer, or an empty template if the offer has no button.
    Template<ProposalBase> GetProposalTemplateWithType(ProposalType type) const;
    bool ProposalMenuConditionByType(ProposalType type) const;
    /// Returns the seconds until the offer is ready.
    double ProposalTimeNeedWithType(ProposalType type) const;

    ProposalPopupType GetProposalPopupType() const;
    bool ProposalPopupConditionByType(ProposalPopupType type) const;
    void ShowProposalPopupWithType(ProposalPopupType type);

    // The timer chest: a free chest that comes back every few minutes.
    bool IsTimerChestAvailable() const;
    double GetTimerChestTimeNeed() const;  ///< Returns the seconds until the next timer chest.
    float GetMinutesBetweenTimerChest() const;

    // These functions return whether the menu may show a certain offer or button, such as the daily gift.
    bool IsGiftAvailable() const;
    bool IsVideoChestAvailable() const;
    bool IsOwnedChestsAvailable() const;
    /// Whether the menu offers to buy chests: only if none can be opened.
    bool IsChestShopProposalAvailable() const;
    bool IsChestShopButtonAvailable() const;
    bool IsUpgradeButtonAvailable() const;
    bool ShouldDailyMissionButtonShow() const;

    // These functions return whether a certain window, such as the request for a rating, may appear between
    // two matches, and how many seconds are left until its pause is over. They don't check how many battles
    // the player has fought since the last window.
    bool IsRateUsAvailable() const;
    bool IsNotifyPopupAvailable() const;
    bool IsFirstInstagramAvailable() const;
    bool IsSecondInstagramAvailable() const;
    bool IsInviteAvailable() const;
    double GetPopupRateUsTimeNeed() const;
    double GetPopupInstagramTimeNeed() const;
    double GetPopupSecondInstagramTimeNeed() const;
    double GetPopupInviteTimeNeed() const;

    // These functions are meant for an offer wall, a window that offers gems for trying other games. The game
    // has none yet, so the first two functions always return false.
    bool IsOfferWallAvailable() const { return false; }
    bool IsOfferWallProposalAvailable() const { return false; }
    double GetOfferWallTimeNeed() const;
    double GetOfferWallProposalTimeNeed() const;

    // The chest after a match: its kind, and the button that opens it.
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
