#include "ui/menu/prompts/SocialPopup.h"

#include "engine/device/Device.h"
#include "foundation/LocalizationManager.h"
#include "foundation/UrlContainer.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(SocialPopup)

void SocialPopup::OnCreate() {
    Popup::OnCreate();
    inviteButton->onClick.Add(this, &SocialPopup::ProcessOnClick);
    subscribeButton->onClick.Add(this, &SocialPopup::ProcessOnClick);
}

void SocialPopup::InitPopup(SocialPopupType type) {
    EnsureCreated();
    _currentPopupType = type;
    const bool isInvite = type == SocialPopupType::Invite;
    inviteContentCell->SetActive(isInvite);
    subscribeContentCell->SetActive(!isInvite);
    const ProposalManager& proposals = ProposalManager::Instance();
    inviteCoinsTextMesh->SetText("+" + LocalizationManager::FormatAmount(proposals.inviteCoinsReward));
    inviteGemsTextMesh->SetText("+" + LocalizationManager::FormatAmount(proposals.inviteGemsReward));
    SetHeaderText(isInvite ? "ui.popup.social.invite.header.text" : "ui.popup.social.subscribe.header.text");
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_SHOW);
}

void SocialPopup::Hide(const std::string& result) {
    ProgressManager& progress = ProgressManager::Instance();
    Saved<DateTime>& lastDate = _currentPopupType == SocialPopupType::Invite ? progress.LastInviteDate
                                : _currentPopupType == SocialPopupType::InstagramSecond
                                    ? progress.LastSecondInstagramDate
                                    : progress.LastInstagramDate;
    lastDate = ProposalManager::DateTimeNowWithOffSet();
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_SKIP);
    Popup::Hide(result);
}

void SocialPopup::ProcessOnClick() {
    if (_currentPopupType == SocialPopupType::Invite)
        InviteButton_OnClick();
    else if (_currentPopupType != SocialPopupType::None)
        SubscribeButton_OnClick();
}

// Nobody can be invited yet: the game only learns who would.
void SocialPopup::InviteButton_OnClick() {
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_TRY);
}

// The browser may end the game, so the chest comes in the same moment.
void SocialPopup::SubscribeButton_OnClick() {
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_TRY);
    const UrlContainer& addresses = UrlContainer::Instance();
    const bool isFirst = _currentPopupType == SocialPopupType::InstagramFirst;
    const std::string& page = isFirst ? addresses.firstSocialPage : addresses.secondSocialPage;
    ProgressManager& progress = ProgressManager::Instance();
    (isFirst ? progress.IsSubscribedFirstInstagram : progress.IsSubscribedSecondInstagram) = true;
    RouletteManager::Instance().OpenNewChest(RouletteChestType::Simple, true);
    Device::Get().OpenPage(addresses.socialNetwork + page + "/");
    SendEnterInstagramEvent(page);
    Hide(AnalyticsKeys::PopupResultHideShow);
}

void SocialPopup::SendEnterInstagramEvent(const std::string& page) const {
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_COMPLETED, {{AnalyticsKeys::ParametersKeys::INSTAGRAM_TYPE, page}});
}

void SocialPopup::SendIviteFriendEvent() const {
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_COMPLETED, {{AnalyticsKeys::ParametersKeys::IVITES_COUNT,
                                                       ProgressManager::Instance().InvitesCount.Get()}});
}

void SocialPopup::SendEvent(const char* name, AnalyticsParameters parameters) const {
    using Parameters = AnalyticsKeys::ParametersKeys;
    using Sources = Parameters::SocialSourceType;
    const bool isInvite = _currentPopupType == SocialPopupType::Invite;
    parameters["minutes_in_game"] = ProgressManager::Instance().GetTotalGameMinutes();
    parameters[Parameters::SOURCE] = std::string(isInvite ? Sources::INVITE : Sources::INSTAGRAM);
    AnalyticsManager::Instance().SendEvent(name, parameters);
}

}
