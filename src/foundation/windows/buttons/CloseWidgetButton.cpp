/*
 * Closes a popup at a click. OnCreate looks for one among the parents if none is set, and OnEnable
 * ties onClick to CloseWidget, which decides at the click between the popup and the current
 * window.
 */
#include "foundation/windows/buttons/CloseWidgetButton.h"

#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(CloseWidgetButton)

void CloseWidgetButton::OnCreate() {
    if (!popup)
        popup = GetOwner().FindInParents<Popup>();
}

void CloseWidgetButton::OnEnable() {
    Listen(onClick, &CloseWidgetButton::CloseWidget);
}

void CloseWidgetButton::CloseWidget() {
    if (!popup)
        return UiManager::Instance().CloseCurrentWidget();
    // The default is stored in the field, so resultClose reads "close" from then on.
    if (resultClose.empty())
        resultClose = "close";
    popup->Hide(resultClose);
}

}
