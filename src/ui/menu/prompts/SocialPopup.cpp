#include "ui/menu/prompts/SocialPopup.h"

#include "engine/device/Device.h"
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
    inviteButton->onClick.Add(this, &SocialPopup::InviteButton_OnClick);
    subscribeButton->onClick.Add(this, &SocialPopup::SubscribeButton_OnClick);
}

void SocialPopup::InitPopup(SocialPopupType type) {
    EnsureCreated();
    _currentPopupType = type;
    const bool isInvite = type == SocialPopupType::Invite;
    inviteContentCell->SetActive(isInvite);
    subscribeContentCell->SetActive(!isInvite);
    const ProposalManager& proposals = ProposalManager::Instance();
    inviteCoinsTextMesh->SetText("+" + std::to_string(proposals.inviteCoinsReward));
    inviteGemsTextMesh->SetText("+" + std::to_string(proposals.inviteGemsReward));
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
    SendEvent(AnalyticsKeys::SOCIAL_POPUP_COMPLETED, page);
    Hide(AnalyticsKeys::PopupResultHideShow);
}

void SocialPopup::SendEvent(const char* name, const std::string& page) const {
    using Parameters = AnalyticsKeys::ParametersKeys;
    using Sources = Parameters::SocialSourceType;
    const bool isInvite = _currentPopupType == SocialPopupType::Invite;
    AnalyticsParameters parameters = {
        {"minutes_in_game", ProgressManager::Instance().GetTotalGameMinutes()},
        {Parameters::SOURCE, std::string(isInvite ? Sources::INVITE : Sources::INSTAGRAM)}};
    if (!page.empty())
        parameters[Parameters::INSTAGRAM_TYPE] = page;
    AnalyticsManager::Instance().SendEvent(name, parameters);
}

}
