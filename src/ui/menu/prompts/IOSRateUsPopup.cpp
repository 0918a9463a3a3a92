/*
 * The first press of the button opens the store, reports 1 and hides the popup. A flag makes
 * further presses do nothing, so the store isn't opened twice.
 */
#include "ui/menu/prompts/IOSRateUsPopup.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/views/UIManager.h"
#include "services/analytics/AnalyticsKeys.h"

namespace GameFlow {

COMPONENT(IOSRateUsPopup)

void IOSRateUsPopup::OnCreate() {
    rateButton->onClick.Add(this, &IOSRateUsPopup::RateButton_OnClick);
}

void IOSRateUsPopup::RateButton_OnClick() {
    if (std::exchange(_isRate, true))
        return;
    OpenStore();
    SendRateUsPopupEvent(1);
    UIManager::Instance().HideView<IOSRateUsPopup>(AnalyticsKeys::PopupResultHideClickAccept);
}

}
