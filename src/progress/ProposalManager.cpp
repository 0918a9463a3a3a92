/*
 * Chooses one offer for the menu and one window for the moments when the menu or the result of a
 * match appears. Both choices walk a list of priorities and test a condition for each entry, built
 * from counts of battles and sessions and from dates held by ProgressManager. GetTimeNeed turns
 * such a date into the seconds left, where exactly 0 means ready. OnFrame sends the wait of the
 * current offer to listeners about once a second, while a change of the game state starts the
 * choice of a window. Showing a window sets BattlesCountBetweenOffset, which holds back the kinds
 * other than DailyMission while it is above 0.
 */
#include "progress/ProposalManager.h"

#include "battle/achievements/AchivementsManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/OpenButtonType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GameManager.h"
#include "progress/ContentManager.h"
#include "progress/events/EventsManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/GlobalMapConfigurations.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalTypes.h"
#include "progress/RouletteChestType.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/legacy/menu/proposals/ProposalBase.h"
#include "ui/menu/prompts/AndroidRateUsPopup.h"
#include "ui/menu/prompts/SocialPopup.h"

#include <algorithm>
#include <cmath>
#include <cstdio>

namespace GameFlow {

COMPONENT(ProposalManager)

namespace {

// Written to BattlesCountBetweenOffset whenever a window is shown. While that number is above 0,
// DailyMission is the one kind that can still appear.
constexpr int BattlesBetweenPopups = 2;
constexpr double SecondsOfHour = 3600;

/// About 31 years, in seconds. Countdowns convert seconds to int, for which a damaged time may be too long.
constexpr double LongestPause = 1e9;

// The format must have exactly three int conversions. Three ints take at most 33 characters and
// the longest separators here 9, so 64 bytes are enough; snprintf would cut a longer text instead
// of writing past the end.
std::string Format(const char* format, int first, int second, int third) {
    char text[64];
    std::snprintf(text, sizeof text, format, first, second, third);
    return text;
}

// The order of the list is the priority, because the search stops at the first match. An empty
// list and a list without a match both give Type::None, so callers need to test for one value
// only.
template<typename Type, typename Condition>
Type FindFirst(const std::vector<Type>& types, Condition condition) {
    const auto found = std::ranges::find_if(types, condition);
    return found == types.end() ? Type::None : *found;
}

}

void ProposalManager::OnEnable() {
    Listen(GameManager::OnGameStateChanged, &ProposalManager::GameManager_OnGameStateChanged);
}

// Real time also passes while the game is paused.
void ProposalManager::OnFrame() {
    // Counts up to a second and keeps the remainder, so the rhythm doesn't drift: 1.3 becomes 0.3.
    // After a long frame 3.4 becomes 0.4, and the event is raised once, not three times.
    _secondsSinceUpdate += Time::RealDelta();
    if (_secondsSinceUpdate < 1)
        return;
    _secondsSinceUpdate = std::fmod(_secondsSinceUpdate, 1.0f);
    // Checked before the offer is determined, as that walks the priorities and their conditions
    // for nothing if nobody listens.
    if (ProposalTimeChange.IsEmpty() || CurrentState == ProposalState::Open)
        return;
    // May be None if no offer fits. The wait is then 0, so listeners get the text for an available
    // offer together with None and have to look at the type.
    const ProposalType type = GetProposalType();
    ProposalTimeChange(GetProposalTimeString(ProposalTimeNeedWithType(type)), type);
}

void ProposalManager::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state != GameState::Menu && state != GameState::Result)
        return;
    // The choice reads the current state from GameManager, not from the argument, so GameManager
    // must already have switched when it raises the event.
    const ProposalPopupType type = GetProposalPopupType();
    if (type == ProposalPopupType::None)
        return;
    // Also set after a DailyMission window, which ignores this number itself but so delays the
    // other kinds.
    ProgressManager::Instance().BattlesCountBetweenOffset = BattlesBetweenPopups;
    ShowProposalPopupWithType(type);
}

// With a pause of 24 hours, 86400 seconds, and a date 20 hours ago, 86400 - 72000 leaves 14400.
// After 30 hours the difference is negative and becomes exactly 0.0, which is why callers can
// compare the result with == 0.
double ProposalManager::GetTimeNeed(double pauseSeconds, const DateTime& since) {
    return std::clamp(pauseSeconds - (DateTimeNowWithOffSet() - since), 0.0, LongestPause);
}

std::string ProposalManager::GetProposalTimeString(double seconds) const {
    if (seconds > 0)
        return ConvertTimeSpanToString(seconds);
    // Looks at the menu's current offer, whatever offer the seconds belong to. GetProposalType
    // gives TimerChest only from minMatchesForTimerChest battles on, so this text needs that field
    // to be 0 or less.
    const bool mustPlayFirst =
        GetProposalType() == ProposalType::TimerChest && ProgressManager::Instance().GetBattleCount() == 0;
    return LocalizationManager::LocalizedStringOrSource(mustPlayFirst ? "ui.proposals.free.chest.play.battle"
                                                                      : "ui.proposals.available");
}

std::string ProposalManager::ConvertTimeSpanToString(double seconds) {
    // The fraction is cut off, so the last part of a second already shows as 00 : 00 : 00. For
    // example, 18760 seconds give 5 hours, 312 % 60 = 12 minutes and 40 seconds; 90000 seconds are
    // 25 hours and show 01 for the hours.
    const int whole = int(seconds);
    return Format("%02d : %02d : %02d", whole / 3600 % 24, whole / 60 % 60, whole % 60);
}

std::string ProposalManager::ConvertSecondsToStringHHMMSS(int seconds) {
    // Hours aren't wrapped at 24 or padded: 108760 seconds give 30:12:40.
    return Format("%d:%02d:%02d", seconds / 3600, seconds / 60 % 60, seconds % 60);
}

std::string ProposalManager::ConvertSecondsToStringDDHHMM(int seconds) {
    // The same 108760 seconds give 1 day, 30 % 24 = 6 hours and 12 minutes. The 40 seconds are
    // dropped, so less than a minute shows as zero everywhere.
    return Format("%02dd : %02dh : %02dm", seconds / 86400, seconds / 3600 % 24, seconds / 60 % 60);
}

ProposalType ProposalManager::GetProposalType() const {
    const ProposalType type =
        FindFirst(proposalsPriority, [this](ProposalType type) { return ProposalMenuConditionByType(type); });
    // If nothing is ready, the timer chest is offered all the same once enough battles are played,
    // so that the menu has a countdown to show. Before that the result stays None.
    if (type == ProposalType::None && ProgressManager::Instance().GetBattleCount() >= minMatchesForTimerChest)
        return ProposalType::TimerChest;
    return type;
}

// During a game event, the button for the daily gift looks like that for the Halloween gift.
Template<ProposalBase> ProposalManager::GetProposalTemplateWithType(ProposalType type) const {
    // Has to come before the search, which compares the type with that of each template and
    // returns the first equal one.
    if (type == ProposalType::DailyGift && !EventsManager::Instance().IsDefaultEvent())
        type = ProposalType::DailyGiftHalloween;
    const auto found =
        std::ranges::find(proposalsTemplates, type, [](const auto& proposal) { return proposal->type; });
    return found == proposalsTemplates.end() ? Template<ProposalBase>() : *found;
}

bool ProposalManager::ProposalMenuConditionByType(ProposalType type) const {
    switch (type) {
        case ProposalType::DailyGift:
        case ProposalType::DailyGiftHalloween:
            return IsGiftAvailable();
        case ProposalType::TimerChest:
            return IsTimerChestAvailable();
        case ProposalType::VideoChest:
            return IsVideoChestAvailable();
        case ProposalType::AvailableChests:
            // A ready timer chest hides the player's own chests even if proposalsPriority puts
            // them first.
            return IsOwnedChestsAvailable() && !IsTimerChestAvailable();
        case ProposalType::ChestShop:
            return IsChestShopProposalAvailable();
        // ChestOfCoins, DailyChest and Cards end here, so listing them in proposalsPriority has no
        // effect.
        default:
            return false;
    }
}

double ProposalManager::ProposalTimeNeedWithType(ProposalType type) const {
    switch (type) {
        case ProposalType::DailyGift:
        case ProposalType::DailyGiftHalloween:
            return GiftManager::Instance().GetGiftTimeNeed();
        case ProposalType::TimerChest:
            return GetTimerChestTimeNeed();
        // The other offers have no pause. 0 makes GetProposalTimeString return the text for an
        // available offer instead of a countdown.
        default:
            return 0;
    }
}

ProposalPopupType ProposalManager::GetProposalPopupType() const {
    const auto isWanted = [this](ProposalPopupType type) { return ProposalPopupConditionByType(type); };
    // The menu and the result of a match have separate lists, so a kind of window can be limited
    // to one of them by configuration.
    switch (GameManager::Instance().GetCurrentGameState()) {
        case GameState::Menu:
            return FindFirst(proposalPopupMenuPriority, isWanted);
        case GameState::Result:
            return FindFirst(proposalPopupResultPriority, isWanted);
        default:
            return ProposalPopupType::None;
    }
}

// No window may interrupt when the player has just reached a chest of the story. All except DailyMission also
// need some battles since the last interruption.
bool ProposalManager::ProposalPopupConditionByType(ProposalPopupType type) const {
    const ProgressManager& progress = ProgressManager::Instance();
    if (GlobalMapConfigurations::Instance().IsRewardLevel(progress.MapLevel - 1))
        return false;
    const int battles = progress.GetBattleCount();
    // Handled before BattlesCountBetweenOffset is tested, as this window doesn't wait for it. It
    // needs at least 3 battles and also the condition for the daily mission button, so it can't
    // appear while that button is hidden.
    if (type == ProposalPopupType::DailyMission)
        return AchivementsManager::Instance().IsDailyMissionPopupShouldView() && battles > 2 &&
               ShouldDailyMissionButtonShow();
    if (progress.BattlesCountBetweenOffset > 0)
        return false;
    switch (type) {
        case ProposalPopupType::Rate:
            return IsRateUsAvailable();
        case ProposalPopupType::Notifications:
            return IsNotifyPopupAvailable();
        case ProposalPopupType::InstagramFirst:
            return IsFirstInstagramAvailable();
        case ProposalPopupType::InstagramSecond:
            return IsSecondInstagramAvailable();
        case ProposalPopupType::Invite:
            return IsInviteAvailable();
        // OfferWall has no condition and is therefore never chosen, even if a list contains it.
        default:
            return false;
    }
}

bool ProposalManager::IsRateUsAvailable() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // The player must have won the latest match, so resultScreenType has to be set before the game
    // state changes to the result. The number of battles and the pause come from the settings in
    // GetInGameAbTestData, not from fields of this class.
    return !progress.IsRateUsWasOpened() &&
           progress.GetBattleCount() >= progress.GetInGameAbTestData().BattleCountForShowRateUs &&
           GetPopupRateUsTimeNeed() == 0 && resultScreenType == ResultScreenType::Win;
}

bool ProposalManager::IsNotifyPopupAvailable() const {
    // The flag works once: ShowProposalPopupWithType clears it when the window is shown, and the
    // window stays away until the flag is set again.
    return IsNotificationPopupNeedShow && !ProgressManager::Instance().IsNotificationsPurchased;
}

bool ProposalManager::IsFirstInstagramAvailable() const {
    const ProgressManager& progress = ProgressManager::Instance();
    return !progress.IsSubscribedFirstInstagram && progress.GetBattleCount() >= battlesForFirstInstagram &&
           GetPopupInstagramTimeNeed() == 0;
}

bool ProposalManager::IsSecondInstagramAvailable() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // Doesn't depend on the first request having been accepted. If both are possible, their order
    // in the list decides.
    return !progress.IsSubscribedSecondInstagram && progress.GetBattleCount() >= battlesForSecondInstagram &&
           GetPopupSecondInstagramTimeNeed() == 0;
}

bool ProposalManager::IsInviteAvailable() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // Counts matches of the current session, while the two requests above use the total. With the
    // default values, the player needs 5 matches in this session, at least the second session,
    // fewer than 3 invitations so far and 24 hours since LastInviteDate.
    return progress.CurrentSessionMatchesCount >= battlesForInvite &&
           progress.InvitesCount < invitesCountForReward &&
           progress.TotalSessionsCount >= startSessionNumber && GetPopupInviteTimeNeed() == 0;
}

double ProposalManager::GetPopupRateUsTimeNeed() const {
    const ProgressManager& progress = ProgressManager::Instance();
    return GetTimeNeed(progress.GetInGameAbTestData().hoursNextPopupRateUs * SecondsOfHour,
                       progress.LastPopupRateUsDate);
}

double ProposalManager::GetPopupInstagramTimeNeed() const {
    // The two follow requests and the invitation share hoursNextPopup but have a date each, so one
    // of them doesn't restart the pause of another. 24 hours are 86400 seconds.
    return GetTimeNeed(hoursNextPopup * SecondsOfHour, ProgressManager::Instance().LastInstagramDate);
}

double ProposalManager::GetPopupSecondInstagramTimeNeed() const {
    return GetTimeNeed(hoursNextPopup * SecondsOfHour, ProgressManager::Instance().LastSecondInstagramDate);
}

double ProposalManager::GetPopupInviteTimeNeed() const {
    return GetTimeNeed(hoursNextPopup * SecondsOfHour, ProgressManager::Instance().LastInviteDate);
}

double ProposalManager::GetOfferWallTimeNeed() const {
    // Measured from the first date, so once this wait is over it stays over. The wait for the next
    // proposal below starts again with each new LastOfferWallProposalDate.
    return GetTimeNeed(hoursToShowOfferWall * SecondsOfHour,
                       ProgressManager::Instance().GetOfferWallFirstDate());
}

double ProposalManager::GetOfferWallProposalTimeNeed() const {
    return GetTimeNeed(hoursToShowNextOfferWallProposal * SecondsOfHour,
                       ProgressManager::Instance().LastOfferWallProposalDate);
}

// Doesn't test the conditions again or start the pause between windows, so callers choose the type
// with GetProposalPopupType and set BattlesCountBetweenOffset themselves.
void ProposalManager::ShowProposalPopupWithType(ProposalPopupType type) {
    UiManager& windows = UiManager::Instance();
    const auto showSocial = [&](SocialPopupType socialType) {
        SocialPopup& popup = windows.Get<SocialPopup>();
        // The type must be set before the window is shown, because the same window serves three
        // kinds of request.
        popup.InitPopup(socialType);
        popup.Show();
    };
    switch (type) {
        case ProposalPopupType::Rate:
            UIManager::Instance().ShowView<AndroidRateUsPopup>(AnalyticsKeys::PopupShowReasonProposal);
            break;
        case ProposalPopupType::Notifications:
            windows.Get("NotificationsPopup").Show();
            IsNotificationPopupNeedShow = false;
            break;
        case ProposalPopupType::InstagramFirst:
            return showSocial(SocialPopupType::InstagramFirst);
        case ProposalPopupType::InstagramSecond:
            return showSocial(SocialPopupType::InstagramSecond);
        case ProposalPopupType::Invite:
            return showSocial(SocialPopupType::Invite);
        case ProposalPopupType::DailyMission:
            // Get returns a more general type without a Show that takes a reason. The cast isn't
            // checked at run time, so the window with this name has to be a Popup.
            static_cast<Popup&>(windows.Get("DailyMissionsPopup"))
                .Show(AnalyticsKeys::PopupShowReasonProposal);
            break;
        default:
            break;
    }
}

bool ProposalManager::IsTimerChestAvailable() const {
    // Both parts are needed: GetTimerChestTimeNeed knows nothing of battles and can be 0 for a
    // player who hasn't played yet.
    return ProgressManager::Instance().GetBattleCount() >= minMatchesForTimerChest &&
           GetTimerChestTimeNeed() == 0;
}

double ProposalManager::GetTimerChestTimeNeed() const {
    return GetTimeNeed(GetMinutesBetweenTimerChest() * 60, ProgressManager::Instance().LastTimerChestDate);
}

float ProposalManager::GetMinutesBetweenTimerChest() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // The first chest has its own wait. With the default of 0 minutes it is ready as soon as
    // enough battles are played; later chests use the wait from the settings.
    return progress.LastTimerChestNumber == 0 ? minutesFirstTimerChest
                                              : float(progress.GetInGameAbTestData().minutesBetweenFreeChest);
}

bool ProposalManager::IsGiftAvailable() const {
    return GiftManager::Instance().IsGiftAvailable();
}

bool ProposalManager::IsVideoChestAvailable() const {
    return ProgressManager::Instance().IsNeedShowVideoChest;
}

bool ProposalManager::IsOwnedChestsAvailable() const {
    return std::ranges::any_of(
        ContentManager::Instance().allChestsInfo,
        [](const ChestInfo& chest) { return chest.GetCountAvailable() > 0; });
}

bool ProposalManager::IsChestShopProposalAvailable() const {
    // Excludes the timer chest, the video chest and the player's own chests, so the shop is
    // offered only when none of those is available, wherever it stands in the list.
    return !IsTimerChestAvailable() && !IsVideoChestAvailable() && !IsOwnedChestsAvailable();
}

bool ProposalManager::IsChestShopButtonAvailable() const {
    return ProgressManager::Instance().GetBattleCount() >= battlesForChestShopButton;
}

bool ProposalManager::IsUpgradeButtonAvailable() const {
    const ProgressManager& progress = ProgressManager::Instance();
    return progress.TotalSessionsCount >= sessionsForUpgradeButton &&
           progress.GetBattleCount() >= battlesForUpgradeButton;
}

bool ProposalManager::ShouldDailyMissionButtonShow() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const InGameAbTestData& tuning = progress.GetInGameAbTestData();
    // The setting shows the button at once, whatever the number of battles.
    return tuning.isNewMissionsAchievementsAllowed ||
           progress.GetBattleCount() >= tuning.BattleCountForDailyMissionShow;
}

bool ProposalManager::HasFreeResultChest() const {
    // The limit itself is included: with the default of 3, battle counts from 0 to 3 give a free
    // chest and 4 is the first that doesn't.
    return ProgressManager::Instance().GetBattleCount() <= matchesWithFreeChestOnResult;
}

OpenButtonType ProposalManager::GetResultOpenButtonType(ResultScreenType) const {
    return HasFreeResultChest() ? OpenButtonType::FreeChest : OpenButtonType::Video;
}

RouletteChestType ProposalManager::GetRouletteChestType() const {
    // Uses the same test as GetResultOpenButtonType, so that a Free chest goes with the FreeChest
    // button and an Ad chest with the Video button. Change both together.
    return HasFreeResultChest() ? RouletteChestType::Free : RouletteChestType::Ad;
}

}
