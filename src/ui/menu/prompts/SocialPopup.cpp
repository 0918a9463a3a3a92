/*
 * Shows an invitation or a subscription, depending on the type given to InitPopup, which also
 * picks the handler for clicks. Both buttons go through ProcessOnClick to that handler, so
 * InitPopup has to come before a click. Following a page opens it, grants a chest and hides the
 * popup, and hiding saves the date for the type. Reports pass through SendEvent, which adds the
 * play time and the source.
 */
#include "ui/menu/prompts/SocialPopup.h"

#include "engine/device/Device.h"
#include "foundation/LocalizationManager.h"
#include "foundation/Scheduler.h"
#include "foundation/UrlContainer.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(SocialPopup)

namespace {

using enum SocialPopupType;

// Seconds between the click and the opening of the chest, during which the popup already starts to
// hide.
constexpr float SecondsToChest = 0.2f;

bool IsPage(SocialPopupType type) {
    return type == Instagram || type == InstagramFirst || type == InstagramSecond;
}

}

void SocialPopup::OnCreate() {
    Popup::OnCreate();
    inviteButton->onClick.Add(this, &SocialPopup::InviteButton_OnClick);
    subscribeButton->onClick.Add(this, &SocialPopup::SubscribeButton_OnClick);
}

void SocialPopup::OnDestroy() {
    // FollowPage schedules the opening of the chest with this popup as target. If the popup is
    // destroyed within those 0.2 seconds, the call is dropped, but the chest is already in the
    // stock. The scheduler may not exist at this point, so it is only looked up.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
    Popup::OnDestroy();
}

void SocialPopup::InitPopup(SocialPopupType type) {
    // InitPopup comes before Show, so the popup may not be created yet.
    EnsureCreated();
    // Has to be set before the Init methods below, because SendEvent derives the source of their
    // reports from it.
    _currentPopupType = type;
    SetPopupState(type);
    if (type == Invite)
        InitInvitePopup();
    else if (IsPage(type) || type == Subscribe)
        InitSubscribePopup();
}

void SocialPopup::SetPopupState(SocialPopupType type) {
    inviteContentCell->SetActive(type == Invite);
    subscribeContentCell->SetActive(type == Subscribe || type == InstagramFirst || type == InstagramSecond);
}

void SocialPopup::InitInvitePopup() {
    const ProposalManager& proposals = ProposalManager::Instance();
    inviteCoinsTextMesh->SetText("+" + LocalizationManager::FormatAmount(proposals.inviteCoinsReward));
    inviteGemsTextMesh->SetText("+" + LocalizationManager::FormatAmount(proposals.inviteGemsReward));
    SetHeaderText("ui.popup.social.invite.header.text");
    _handler = &SocialPopup::InviteFriends;
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_SHOW);
}

void SocialPopup::InitSubscribePopup() {
    SetHeaderText("ui.popup.social.subscribe.header.text");
    _handler = &SocialPopup::FollowPage;
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_SHOW);
}

void SocialPopup::Hide(const std::string& result) {
    ProgressManager& progress = ProgressManager::Instance();
    const DateTime now = ProposalManager::DateTimeNowWithOffSet();
    // Invite and the two numbered pages have a date each. Closing a popup of another type changes
    // none of them.
    if (_currentPopupType == Invite)
        progress.LastInviteDate = now;
    else if (_currentPopupType == InstagramSecond)
        progress.LastSecondInstagramDate = now;
    else if (_currentPopupType == InstagramFirst)
        progress.LastInstagramDate = now;
    if (_currentPopupType == Invite || IsPage(_currentPopupType))
        SendEvent(AnalyticsKeys::SOCIAL_POPUP_SKIP);
    Popup::Hide(result);
}

void SocialPopup::ProcessOnClick() {
    // Null until InitPopup has run with a type that has a handler, and a click does nothing then.
    if (_handler)
        (this->*_handler)();
}

// Only sends a report, because invitations don't exist yet.
void SocialPopup::InviteFriends() {
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_TRY);
}

// Adds the chest to the stock at once, since the device may end the game while the browser is open.
void SocialPopup::FollowPage() {
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_TRY);
    const UrlContainer& addresses = UrlContainer::Instance();
    const std::string& page =
        _currentPopupType == InstagramFirst ? addresses.firstSocialPage : addresses.secondSocialPage;
    Device::Get().OpenPage(addresses.socialNetwork + page + "/");
    // Only the two numbered pages have a flag to remember that the player followed them.
    if (_currentPopupType == InstagramSecond)
        ProgressManager::Instance().IsSubscribedSecondInstagram = true;
    else if (_currentPopupType == InstagramFirst)
        ProgressManager::Instance().IsSubscribedFirstInstagram = true;
    RouletteManager::AddToStock(RouletteChestType::Simple);
    // The lambda captures nothing. Passing this as the target is what lets OnDestroy cancel the
    // call.
    Scheduler::Instance().CallMethodWithDelay(
        this, [] { RouletteManager::Instance().OpenChest(RouletteChestType::Simple, true); }, SecondsToChest);
    SendEnterInstagramEvent(page);
    // This is the override above, so following a page also saves its date. It comes last, after
    // the reports that describe the click.
    Hide(AnalyticsKeys::PopupResultHideShow);
}

void SocialPopup::SendEnterInstagramEvent(const std::string& page) const {
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_COMPLETED, {{AnalyticsKeys::ParametersKeys::INSTAGRAM_TYPE, page}});
}

void SocialPopup::SendIviteFriendEvent() const {
    using Parameters = AnalyticsKeys::ParametersKeys;
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_COMPLETED,
              {{Parameters::IVITES_COUNT, ProgressManager::Instance().InvitesCount.Get()},
               {Parameters::SOURCE, std::string(Parameters::SocialSourceType::INVITE)}});
}

void SocialPopup::SendEvent(const char* name, const AnalyticsParameters& parameters) const {
    using Parameters = AnalyticsKeys::ParametersKeys;
    using Sources = Parameters::SocialSourceType;
    // Every type except Invite counts as Instagram here, even None.
    const bool isInvite = _currentPopupType == Invite;
    AnalyticsParameters all = {
        {"minutes_in_game", ProgressManager::Instance().GetTotalGameMinutes()},
        {Parameters::SOURCE, std::string(isInvite ? Sources::INVITE : Sources::INSTAGRAM)}};
    // Parameters of the caller replace the common ones of the same name. SendIviteFriendEvent
    // relies on this: its source stays INVITE even if the popup was last set up for
    // InstagramFirst.
    for (const auto& [parameter, value] : parameters)
        all[parameter] = value;
    AnalyticsManager::Instance().SendEvent(name, all);
}

}
