#pragma once

#include "foundation/DateTime.h"
#include "foundation/GameFlow.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/OpenButtonType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/SingletonComponent.h"
#include "progress/ProposalTypes.h"
#include "progress/RouletteChestType.h"

namespace GameFlow {

class ProposalBase;

/// Decides what the menu and the result of a match offer to the player, and which window may interrupt. Of
/// each list the first thing comes whose time it is. It also has the clock of everything that comes back
/// after some hours.
class ProposalManager : public SingletonComponent<ProposalManager> {
    FIELDS(ProposalManager, SingletonComponent<ProposalManager>, proposalsPriority, proposalsTemplates,
           proposalPopupMenuPriority, proposalPopupResultPriority, minMatchesForTimerChest,
           minutesFirstTimerChest, matchesWithFreeChestOnResult, battlesForChestShopButton,
           sessionsForUpgradeButton, battlesForUpgradeButton, hoursNextPopup, battlesForFirstInstagram,
           battlesForSecondInstagram, battlesForInvite, invitesCountForReward, startSessionNumber,
           inviteGemsReward, inviteCoinsReward)

public:
    /// Each second: what is left of the present offer's pause, as the player reads it.
    inline static Event<const std::string&, ProposalType> ProposalTimeChange;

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
    int battlesForInvite = 5;  ///< Since the game was started.
    int invitesCountForReward = 3;
    int startSessionNumber = 2;
    int inviteGemsReward = 20;
    int inviteCoinsReward = 3000;

    ResultScreenType resultScreenType = ResultScreenType::None;  ///< Of the last match.
    bool IsNotificationPopupNeedShow = false;  ///< The player has seen enough to be asked for messages.

    /// The time on the phone of the player.
    static DateTime DateTimeNowWithOffSet() { return DateTime::Now(); }

    /// The seconds that are left of a pause since a moment, or 0.
    static double GetTimeNeed(double pauseSeconds, const DateTime& since);

    /// A pause as the player reads it, "05 : 12 : 40", or that it is over.
    std::string GetProposalTimeString(double seconds) const;
    static std::string ConvertTimeSpanToString(double seconds);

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

    // What else there can be.
    bool IsGiftAvailable() const;
    bool IsVideoChestAvailable() const;
    bool IsOwnedChestsAvailable() const;
    bool IsChestShopButtonAvailable() const;
    bool IsUpgradeButtonAvailable() const;
    bool ShouldDailyMissionButtonShow() const;

    // The chest after a match.
    OpenButtonType GetResultOpenButtonType(ResultScreenType type) const;
    RouletteChestType GetRouletteChestType() const;

    void OnEnable() override;
    void OnFrame() override;
    void OnDisable() override;

private:
    bool HasFreeResultChest() const;
    bool IsRateUsAvailable() const;
    bool IsInviteAvailable() const;
    bool HasPassed(double hours, const DateTime& since) const {
        return GetTimeNeed(hours * 3600, since) == 0;
    }
    void GameManager_OnGameStateChanged(GameState previous, GameState state);

    float _secondsSinceUpdate = 0;
};

}
