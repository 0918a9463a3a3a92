/*
 * Closes a popup by pressing its cross, after a tap on the shade or the back key.
 */
#include "ui/framework/PopupShade.h"

#include "engine/ui/Keyboard.h"
#include "ui/framework/buttons/ButtonBase.h"
#include "ui/framework/buttons/NormalButton.h"
#include "ui/framework/UiGeneralWidget.h"
#include "ui/framework/UiManager.h"

namespace GameFlow {

COMPONENT(PopupShade)

namespace {

constexpr float TapReach = 40;  // Who moves farther does not tap.

}

void PopupShade::OnFrame() {
    // Only the current widget answers the back key, so windows beneath it stay open.
    if (Keyboard::Get().IsBackNew() &&
        UiManager::Instance().CurrentWidget() == GetOwner().FindInParents<UiGeneralWidget>())
        PressCross();
}

void PopupShade::OnRelease(const Touch& touch) {
    // Moving by (30, 20) is about 36 and still a tap, while (30, 30) is about 42 and is not.
    if ((touch.position - touch.start).GetLength() < TapReach)
        PressCross();
}

void PopupShade::PressCross() const {
    // Without a visible cross, neither way closes the popup.
    if (!cross || !cross->IsActiveInHierarchy())
        return;
    if (const auto* button = cross->Find<ButtonBase>())
        button->onClick();
    else if (const auto* normal = cross->Find<NormalButton>())
        normal->OnClickButton();
}

}
