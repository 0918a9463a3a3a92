#include "ui/menu/prompts/IOSRateUsPopup.h"

#include "services/analytics/AnalyticsKeys.h"
#include "ui/framework/buttons/SimpleButton.h"
#include "ui/framework/views/UIManager.h"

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
