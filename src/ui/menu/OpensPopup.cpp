/*
 * Connects a button's click to a popup chosen in the component's data.
 */
#include "ui/menu/OpensPopup.h"

#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"
#include "services/analytics/AnalyticsKeys.h"

namespace GameFlow {

COMPONENT(OpensPopup)

void OpensPopup::OnEnable() {
    Listen(GetOwner().Get<NormalButton>().OnClickButton, &OpensPopup::Open);
}

void OpensPopup::Open() {
    // The popup field only supplies the type; the window shown is the one that UiManager returns.
    UiGeneralWidget& window = UiManager::Instance().Get(popup->GetType());
    static_cast<Popup&>(window).Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
}

}
