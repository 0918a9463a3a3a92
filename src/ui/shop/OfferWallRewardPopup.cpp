/*
 * Lets the player claim gems earned on the offerwall. Init() sets the amount, a click asks
 * CustomAdvertisingManager to spend it, and the answer arrives in OnRewardSpend(), which ends the
 * popup or lets the player close it.
 */
#include "ui/shop/OfferWallRewardPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/shop/OfferWallProposalPopup.h"

namespace GameFlow {

COMPONENT(OfferWallRewardPopup)

void OfferWallRewardPopup::OnCreate() {
    Popup::OnCreate();
    claimButton->onClick.Add(this, &OfferWallRewardPopup::ClaimButton_OnClick);
    CustomAdvertisingManager::OnOfferwallRewardSpend.Add(this, &OfferWallRewardPopup::OnRewardSpend);
}

// Call this before the player can claim, because the click sends _rewardAmount, which is 0 until
// then.
void OfferWallRewardPopup::Init(int gems) {
    _rewardAmount = gems;
    rewardTextMesh->SetText("+" + LocalizationManager::FormatAmount(gems));
}

void OfferWallRewardPopup::Show() {
    closeButton->SetActive(false);
    Popup::Show();
}

void OfferWallRewardPopup::ClaimButton_OnClick() {
    if (NetworkReachabilityHandler::Instance().GetNetworkStatus() != Reachability::None)
        return CustomAdvertisingManager::SpendOfferwallCurrency(_rewardAmount);
    Popup::Hide();
    // The popup may be destroyed before the callback runs, so the captured reference is tested
    // before use.
    UniversalPopup::Tell(NoPopupType::NoNetwork, "internet_not_reachable", [popup = Ref(*this)] {
        UiManager::Instance().Get<OfferWallProposalPopup>().Popup::Show();
        if (popup)
            popup->closeButton->SetActive(true);
    });
}

void OfferWallRewardPopup::OnRewardSpend(int gems) {
    // For a claim of 50, an answer of 50 hides the popup, while 0 leaves it open with the close
    // button.
    if (gems == _rewardAmount)
        Hide("get");
    else
        closeButton->SetActive(true);
}

}
