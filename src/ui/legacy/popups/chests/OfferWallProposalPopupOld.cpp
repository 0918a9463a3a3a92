/*
 * Runs two popups for the offer wall: one invites the player to open it, the other hands out the
 * gems. The first records when it was shown and reports show, click and skip to analytics. The
 * second needs Init with the amount before a claim. Its claim goes to CustomAdvertisingManager,
 * and the answer comes back as the OnOfferwallRewardSpend event, which closes the popup or brings
 * back the close button.
 */
#include "ui/legacy/popups/chests/OfferWallProposalPopupOld.h"

#include "ads/CustomAdvertisingManager.h"
#include "engine/ui/Rectangle.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/shop/OfferWallProposalPopup.h"

namespace GameFlow {

COMPONENT(OfferWallProposalPopupOld)
COMPONENT(OfferWallRewardPopupOld)

void OfferWallProposalPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    offerWallButton->onClick.Add(this, &OfferWallProposalPopupOld::OfferWallButton_OnClick);
}

void OfferWallProposalPopupOld::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    ProgressManager::Instance().LastOfferWallProposalDate = ProposalManager::DateTimeNowWithOffSet();
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_POPUP_SHOW);
    GUIPopup::Show(std::move(onFinished), immediately, delay, callInvokes);
}

void OfferWallProposalPopupOld::OfferWallButton_OnClick() {
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_POPUP_CLICK);
    // A false result is treated as a missing connection, so the player gets the network message
    // once this popup hides.
    if (OfferWallProposalPopup::TryShowOfferwall())
        return Hide();
    Hide([](GUIControl&) {
        UniversalPopup::Tell(NoPopupType::NoNetwork, AnalyticsKeys::PopupShowReasonInternetNotReachable);
    });
}

void OfferWallProposalPopupOld::CloseButton_OnClick() {
    GUIPopup::CloseButton_OnClick();
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::OFFERWALL_POPUP_SKIP);
}

void OfferWallRewardPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    claimButton->onClick.Add(this, &OfferWallRewardPopupOld::ClaimButton_OnClick);
}

void OfferWallRewardPopupOld::Init(int gemsCount) {
    _rewardAmount = gemsCount;
    const std::string text = "+" + std::to_string(gemsCount);
    rewardTextMesh->SetText(text);
    const float most = rewardTextLayouter->GetOwner().Get<Rectangle>().GetWantedSize().x;
    // For 250 gems the text is "+250", 4 characters, so the cell gets 4 * 15 = 60 layout pixels,
    // or the wanted width of the layout if that is smaller. The size has to be set before
    // UpdateLayout.
    rewardCell->SetSizeValue(std::min(float(text.size()) * CharWidth * LayoutPixel, most));
    rewardTextLayouter->UpdateLayout();
}

void OfferWallRewardPopupOld::OnEnable() {
    // The close button stays hidden until secondsToAnswer seconds after a claim, or until an
    // answer with another amount arrives.
    SetActiveCloseButton(false);
    Listen(CustomAdvertisingManager::OnOfferwallRewardSpend,
           &OfferWallRewardPopupOld::CustomAdvertisingManager_OnOfferwallRewardSpend);
}

void OfferWallRewardPopupOld::ClaimButton_OnClick() {
    if (NetworkReachabilityHandler::Instance().GetNetworkStatus() != Reachability::None) {
        Run(After(secondsToAnswer, [this] { SetActiveCloseButton(true); }));
        return CustomAdvertisingManager::SpendOfferwallCurrency(_rewardAmount);
    }
    // Nothing is spent in this case. After the message the proposal popup opens through Popup's
    // own Show, because the qualified call bypasses overrides.
    Hide([](GUIControl&) {
        UniversalPopup::Tell(NoPopupType::NoNetwork, AnalyticsKeys::PopupShowReasonInternetNotReachable,
                             [] { UiManager::Instance().Get<OfferWallProposalPopup>().Popup::Show(); });
    });
}

void OfferWallRewardPopupOld::CustomAdvertisingManager_OnOfferwallRewardSpend(int amount) {
    if (amount == _rewardAmount)
        CloseButton_OnClick();
    else
        SetActiveCloseButton(true);
}

}
