/*
 * Closes a popup on a click, or the current widget of UiManager if no popup was set or found among
 * the parents.
 */
#include "ui/framework/buttons/CloseWidgetButton.h"

#include "ui/framework/Popup.h"
#include "ui/framework/UiManager.h"

namespace GameFlow {

COMPONENT(CloseWidgetButton)

void CloseWidgetButton::OnCreate() {
    if (!popup)
        popup = GetOwner().FindInParents<Popup>();
}

void CloseWidgetButton::OnEnable() {
    onClick.Add(this, &CloseWidgetButton::CloseWidget);
}

void CloseWidgetButton::OnDisable() {
    onClick.Remove(this, &CloseWidgetButton::CloseWidget);
}

void CloseWidgetButton::CloseWidget() {
    if (!popup)
        return UiManager::Instance().CloseCurrentWidget();
    // The default is stored in the field, so later clicks pass it too.
    if (resultClose.empty())
        resultClose = "close";
    popup->Hide(resultClose);
}

}
