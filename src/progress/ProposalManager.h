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

/// Decides what the menu and the result of a match offer to the player, and which window may interrupt. Of
/// each list the first thing comes whose time it is. It also has the clock of everything that comes back
/// after some hours.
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
    /// Each second: what is left of the present offer's pause, as the player reads it.
    inline static Event<const std::string&, ProposalType> ProposalTimeChange;

    /// The player opens a chest on the button of its offer.
    inline static Event<> OnChestOpened;

    std::vector<ProposalType> proposalsPriority;
    std::vector<Template<ProposalBase>> proposalsTemplates;  ///< How each offer looks.
    std::vector<ProposalPopupType> proposalPopupMenuPriority;
    std::vector<ProposalPopupType> proposalPopupResultPriority;

    int minMatchesForTimerChest = 1;
    float minutesFirstTimerChest = 0;
    int matchesWithFreeChestOnResult = 3;
    int battlesForChestShopButton = 5;
    int sessionsForUpgradeButton = 5;
    int battlesForUpgradeButton = 5;

    // Following a page, and inviting friends.
    float hoursNextPopup = 24;
    int battlesForFirstInstagram = 5;
    int battlesForSecondInstagram = 5;
    int instagramGemsReward = 20;
    int instagramCoinsReward = 3000;
    int battlesForInvite = 5;  ///< Since the game was started.
    int invitesCountForReward = 3;
    int startSessionNumber = 2;
    int inviteGemsReward = 20;
    int inviteCoinsReward = 3000;

    // The offer wall.
    float hoursToShowOfferWall = 48;
    float hoursToShowNextOfferWallProposal = 72;

    // For advertisements and ratings. What is tuned from afar has taken their place.
    int battlesForBanner = 3;
    int battlesForAdsByResultChest = 5;
    int minutesInGameForRateUs = 10;
    int minutesFromLastForRateUs = 60;

    ResultScreenType resultScreenType{};       ///< Of the last match.
    ProposalState CurrentState{};              ///< While it is Open, no time is told.
    bool IsNotificationPopupNeedShow = false;  ///< The player has seen enough to be asked for messages.

    /// The time on the phone of the player. All gifts, chests, cards, missions and cups go by it.
    static DateTime DateTimeNowWithOffSet() { return DateTime::Now(); }

    /// Returns the seconds that are left of a pause since a stored moment, or 0 if it is over. A moment in
    /// the future counts as long ago, or a clock that once stood ahead would lock everything until then.
    static double GetTimeNeed(double pauseSeconds, const DateTime& since);

    /// A pause as the player reads it, "05 : 12 : 40", or that it is over.
    std::string GetProposalTimeString(double seconds) const;
    static std::string ConvertTimeSpanToString(double seconds);
    static std::string ConvertSecondsToStringHHMMSS(int seconds);  ///< "30:12:40"
    static std::string ConvertSecondsToStringDDHHMM(int seconds);  ///< "01d : 06h : 12m"

    ProposalType GetProposalType() const;
    Template<ProposalBase> GetProposalTemplateWithType(ProposalType type) const;  ///< Or none.
    bool ProposalMenuConditionByType(ProposalType type) const;
    double ProposalTimeNeedWithType(ProposalType type) const;  ///< Seconds.

    ProposalPopupType GetProposalPopupType() const;
    bool ProposalPopupConditionByType(ProposalPopupType type) const;
    void ShowProposalPopupWithType(ProposalPopupType type);

    // A chest that comes by itself every few minutes.
    bool IsTimerChestAvailable() const;
    double GetTimerChestTimeNeed() const;  ///< Seconds.
    float GetMinutesBetweenTimerChest() const;

    /// The menu leads the player to the first free chest, and nothing else may interrupt.
    bool IsFirstFreeChestWaiting() const;

    // What else there can be.
    bool IsGiftAvailable() const;
    bool IsVideoChestAvailable() const;
    bool IsOwnedChestsAvailable() const;
    bool IsChestShopProposalAvailable() const;  ///< Nothing better.
    bool IsChestShopButtonAvailable() const;
    bool IsUpgradeButtonAvailable() const;
    bool ShouldDailyMissionButtonShow() const;

    // The windows that may interrupt, without the battles between them, and the seconds that each still
    // waits.
    bool IsRateUsAvailable() const;
    bool IsNotifyPopupAvailable() const;
    bool IsFirstInstagramAvailable() const;
    bool IsSecondInstagramAvailable() const;
    bool IsInviteAvailable() const;
    double GetPopupRateUsTimeNeed() const;
    double GetPopupInstagramTimeNeed() const;
    double GetPopupSecondInstagramTimeNeed() const;
    double GetPopupInviteTimeNeed() const;

    // Nobody has anything to offer on the wall yet.
    bool IsOfferWallAvailable() const { return false; }
    bool IsOfferWallProposalAvailable() const { return false; }
    double GetOfferWallTimeNeed() const;
    double GetOfferWallProposalTimeNeed() const;

    // The chest after a match.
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
