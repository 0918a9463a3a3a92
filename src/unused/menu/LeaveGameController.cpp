/*
 * Connects the popup's button to a handler at creation; each click calls Leave on a temporary
 * LeaveGame and then hides the popup, passing an analytics key as the reason.
 */
#include "unused/menu/LeaveGameController.h"

#include "foundation/windows/buttons/ButtonBase.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/battle/popups/LeaveGame.h"
#include "ui/menu/messages/PopupWithAdditionalButton.h"

namespace GameFlow {

COMPONENT(LeaveGameController)

void LeaveGameController::OnCreate() {
    // A popup that was set beforehand wins over the search.
    if (!popupWithAdditionalButton)
        popupWithAdditionalButton = GetOwner().Find<PopupWithAdditionalButton>();
    popupWithAdditionalButton->additionalButton->onClick.Add(this,
                                                             &LeaveGameController::OnAdditionalButtonClick);
}

void LeaveGameController::OnAdditionalButtonClick() {
    LeaveGame().Leave();
    popupWithAdditionalButton->Hide(AnalyticsKeys::PopupShowReasonLeaveGame);
}

}
