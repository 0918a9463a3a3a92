/*
 * Asks for a rating and reports the answer: 1 from the rate button, 0 from closing or skipping.
 * Show stores the current date in ProgressManager whatever the answer will be. The skip button may
 * be null, but the rate button is needed.
 */
#include "ui/legacy/popups/messages/RateUsPopupOld.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "ui/menu/prompts/RateUsPopup.h"

namespace GameFlow {

COMPONENT(RateUsPopupOld)

void RateUsPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    rateButton->onClick.Add(this, [this] { RateButton_OnClick(); });
    if (skipButton)
        skipButton->onClick.Add(this, &RateUsPopupOld::CloseButton_OnClick);
}

void RateUsPopupOld::Show() {
    GUIPopup::Show();
    ProgressManager::Instance().LastPopupRateUsDate = ProposalManager::DateTimeNowWithOffSet();
}

void RateUsPopupOld::RateButton_OnClick() {
    RateUsPopup::OpenStore();
    RateUsPopup::SendRateUsPopupEvent(1);
    Hide();
}

void RateUsPopupOld::CloseButton_OnClick() {
    RateUsPopup::SendRateUsPopupEvent(0);
    GUIPopup::CloseButton_OnClick();
}

}
