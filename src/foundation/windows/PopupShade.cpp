#include "foundation/windows/PopupShade.h"

#include "foundation/windows/buttons/ButtonBase.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(PopupShade)

namespace {

constexpr float TapReach = 40;  // The finger may move this many units during a tap.

}

bool PopupShade::HasCross() const {
    return cross && cross->IsActiveInHierarchy();
}

// IsTouchButton comes last: a tap without effect must not block other buttons for half a second.
void PopupShade::OnPress(const Touch&) {
    _isPressed = !ignoresTaps && HasCross() && !UiManager::Instance().IsTouchButton();
}

void PopupShade::OnRelease(const Touch& touch) {
    if (_isPressed && (touch.position - touch.start).GetLength() < TapReach)
        PressCross();
}

void PopupShade::PressCross() const {
    if (!HasCross())
        return;
    if (const auto* button = cross->Find<ButtonBase>())
        button->onClick();
    else if (const auto* normal = cross->Find<NormalButton>())
        normal->OnClickButton();
}

}
