/*
 * Handles the release without calling the base OnPointerUp, and shows or hides the badge on
 * request.
 */
#include "ui/legacy/menu/UniversalButton.h"

namespace GameFlow {

COMPONENT(UniversalButton)

void UniversalButton::OnPointerUp(const Touch&) {
    Rise();
    if (!disableOnClickEvent)
        onClick();
}

void UniversalButton::SetActiveNotification(bool active) {
    notification->SetActive(active);
}

}
