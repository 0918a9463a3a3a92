/*
 * Serves several kinds of social request with one popup. InitPopup chooses the visible content and
 * stores an action in _handler, and all four buttons run that stored action. The type kept in
 * _currentPopuptType later decides which page opens, which flag is set and which date is noted on
 * closing. InitPopup therefore has to come before the first click.
 */
#include "ui/legacy/popups/people/SocialPopupOld.h"

#include "battle/EffectManager.h"
#include "engine/device/Device.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/UrlContainer.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/promo/QJPromoFetchManager.h"

namespace GameFlow {

COMPONENT(SocialPopupOld)

namespace {

using Parameters = AnalyticsKeys::ParametersKeys;
using Sources = Parameters::SocialSourceType;

constexpr std::string_view Placement = QJPromoFetchManager::PLACEMENT_PERIODICAL_SHOW;

// Builds the parameters that the social events of this popup share: the minutes played and the
// source. Callers may add more before sending.
AnalyticsParameters MakeParameters(const char* source) {
    return {{Parameters::MINUTES_GAME, ProgressManager::Instance().GetTotalGameMinutes()},
            {Parameters::SOURCE, std::string(source)}};
}

}

void SocialPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    // The buttons need no actions of their own, because the action depends on the type of the
    // popup and not on the button.
    for (const auto& button : {inviteButton, likeButton, commentButton, subscribeButton})
        button->onClick.Add(this, &SocialPopupOld::ProcessOnClick);
}

void SocialPopupOld::ProcessOnClick() {
    // No action is set until one of the Init methods has chosen it, and calling an empty
    // std::function throws std::bad_function_call.
    if (_handler)
        _handler();
}

void SocialPopupOld::InitPopup(SocialPopupType type, const std::string&) {
    // Kept for Subscribe and CloseButton_OnClick, which run long after this call.
    _currentPopuptType = type;
    // Comes before the switch, because InitPromoPopup changes the visible content again.
    SetPopupState(type);
    switch (type) {
        // These three types look the same. They differ in the flags and the page in Subscribe, and
        // in the date noted on closing.
        case SocialPopupType::Subscribe:
        case SocialPopupType::InstagramFirst:
        case SocialPopupType::InstagramSecond:
            return InitSubscribePopup();
        case SocialPopupType::Instagram:
            return InitPromoPopup();
        case SocialPopupType::Invite:
            return InitInvitePopup();
        default:
            break;
    }
}

// The type Instagram matches none of the four conditions, so all contents are off until
// InitPromoPopup turns one on.
void SocialPopupOld::SetPopupState(SocialPopupType type) {
    inviteContentCell->SetActive(type == SocialPopupType::Invite);
    likeContentCell->SetActive(type == SocialPopupType::Like);
    commentContentCell->SetActive(type == SocialPopupType::Comment);
    subscribeContentCell->SetActive(type == SocialPopupType::Subscribe ||
                                    type == SocialPopupType::InstagramFirst ||
                                    type == SocialPopupType::InstagramSecond);
}

void SocialPopupOld::InitFacebookPopup() {
    _handler = [] { Device::Get().OpenPage(UrlContainer::Instance().socialNetwork); };
}

// Nobody can be invited yet: the button only sends a report.
void SocialPopupOld::InitInvitePopup() {
    const ProposalManager& proposals = ProposalManager::Instance();
    inviteCoinsTextMesh->SetText(PLUS + std::to_string(proposals.inviteCoinsReward));
    inviteGemsTextMesh->SetText(PLUS + std::to_string(proposals.inviteGemsReward));
    _handler = [] { Report(AnalyticsKeys::SOCIAL_POPUP_TRY, Sources::INVITE); };
    // The event is sent when the popup is prepared, not when Show is called, so each call of
    // InitPopup for this type reports once.
    Report(AnalyticsKeys::SOCIAL_POPUP_SHOW, Sources::INVITE);
}

void SocialPopupOld::InitPromoPopup() {
    const QJPromoFetcherUnit& promo =
        QJPromoFetchManager::PromoFetcherActiveUnit(Placement, QJPromo::PriorityPromo);
    // Nothing is visible at this point, because SetPopupState has turned off all contents for this
    // type.
    likeContentCell->SetActive(true);
    if (promo.promoType == QJPromoType::Subscription)
        return;
    // Chooses the content by the type of the promo, not by the type given to InitPopup. Whatever
    // is not a like at this point is shown as a comment.
    SetPopupState(promo.promoType == QJPromoType::Like ? SocialPopupType::Like : SocialPopupType::Comment);
    // The link is copied into the action, so a click does not depend on the promo unit still being
    // the same.
    _handler = [this, link = promo.promoURL] { OpenPromo(link); };
}

void SocialPopupOld::OpenPromo(const std::string& link) {
    // Without a link no visit is recorded and no page opens, but the popup still closes.
    if (!link.empty()) {
        QJPromoFetchManager::VisitActiveUnit(QJPromoVisitType::Opened, Placement, QJPromo::PriorityPromo);
        Device::Get().OpenPage(link);
    }
    Hide();
}

void SocialPopupOld::InitSubscribePopup() {
    // InitPopup may run again on the same popup, so an effect that already plays is kept.
    if (!_chestEffect)
        _chestEffect = EffectManager::Instance().PlayEffectWith(EffectType::ChestNormalIdleBlue, *effectRoot);
    _handler = [this] { Subscribe(); };
    Report(AnalyticsKeys::SOCIAL_POPUP_SHOW, Sources::INSTAGRAM);
}

// Gives the chest before the browser opens, because that may end the game.
void SocialPopupOld::Subscribe() {
    Report(AnalyticsKeys::SOCIAL_POPUP_TRY, Sources::INSTAGRAM);
    ProgressManager& progress = ProgressManager::Instance();
    // Only the two numbered types set a flag. The type Subscribe sets neither, but it still gives
    // the chest.
    if (_currentPopuptType == SocialPopupType::InstagramFirst)
        progress.IsSubscribedFirstInstagram = true;
    if (_currentPopuptType == SocialPopupType::InstagramSecond)
        progress.IsSubscribedSecondInstagram = true;
    RouletteManager::AddToStock(RouletteChestType::Simple);

    const UrlContainer& addresses = UrlContainer::Instance();
    // Every type except InstagramFirst leads to the second page, including Subscribe.
    const std::string& page = _currentPopuptType == SocialPopupType::InstagramFirst
                                  ? addresses.firstSocialPage
                                  : addresses.secondSocialPage;
    Device::Get().OpenPage(addresses.socialNetwork + page + "/");
    // The chest is already in the stock, and only its opening is delayed. The popup hides below in
    // the meantime and may be destroyed before the 0.2 seconds are over, hence the check.
    After(0.2, [this] {
        if (!IsDestroyed())
            RouletteManager::Instance().OpenChest(RouletteChestType::Simple, true);
    });
    AnalyticsParameters parameters = MakeParameters(Sources::INSTAGRAM);
    // Adds the page to the shared parameters, so that the event tells which one was opened.
    parameters[Parameters::INSTAGRAM_TYPE] = page;
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::SOCIAL_POPUP_COMPLETED, parameters);
    if (_chestEffect)
        _chestEffect->Destroy();
    Hide();
}

// Notes when the player closed the request, reports the skip, and only then lets the base class
// close the popup.
void SocialPopupOld::CloseButton_OnClick() {
    ProgressManager& progress = ProgressManager::Instance();
    const DateTime now = ProposalManager::DateTimeNowWithOffSet();
    // Each of these three types has a date of its own, so closing one request leaves the dates of
    // the others unchanged.
    if (_currentPopuptType == SocialPopupType::Invite)
        progress.LastInviteDate = now;
    if (_currentPopuptType == SocialPopupType::InstagramFirst)
        progress.LastInstagramDate = now;
    if (_currentPopuptType == SocialPopupType::InstagramSecond)
        progress.LastSecondInstagramDate = now;

    // All types with Instagram in their name share one source here. The types Subscribe, Like and
    // Comment send no skip event.
    if (_currentPopuptType == SocialPopupType::Invite)
        Report(AnalyticsKeys::SOCIAL_POPUP_SKIP, Sources::INVITE);
    else if (_currentPopuptType == SocialPopupType::Instagram ||
             _currentPopuptType == SocialPopupType::InstagramFirst ||
             _currentPopuptType == SocialPopupType::InstagramSecond)
        Report(AnalyticsKeys::SOCIAL_POPUP_SKIP, Sources::INSTAGRAM);
    QJPromoFetchManager::VisitActiveUnit(QJPromoVisitType::Skipped, Placement, QJPromo::PriorityPromo);
    GUIPopup::CloseButton_OnClick();
}

void SocialPopupOld::SendIviteFriendEvent() const {
    // The event carries the shared minutes and source as well as the number of invites.
    AnalyticsParameters parameters = MakeParameters(Sources::INVITE);
    parameters["invites_count"] = int(ProgressManager::Instance().InvitesCount);
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::SOCIAL_POPUP_COMPLETED, parameters);
}

void SocialPopupOld::Report(const char* event, const char* source) {
    AnalyticsManager::Instance().SendEvent(event, MakeParameters(source));
}

}
