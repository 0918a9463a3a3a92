#include "foundation/windows/PopupShade.h"

#include "engine/ui/Keyboard.h"
#include "foundation/windows/buttons/ButtonBase.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(PopupShade)

namespace {

constexpr float TapReach = 40;  // Who moves farther does not tap.

}

void PopupShade::OnFrame() {
    if (Keyboard::Get().IsBackNew() &&
        UiManager::Instance().CurrentWidget() == GetOwner().FindInParents<UiGeneralWidget>())
        PressCross();
}

void PopupShade::OnRelease(const Touch& touch) {
    if ((touch.position - touch.start).GetLength() < TapReach)
        PressCross();
}

void PopupShade::PressCross() const {
    if (!cross || !cross->IsActiveInHierarchy())
        return;
    if (const auto* button = cross->Find<ButtonBase>())
        button->onClick();
    else if (const auto* normal = cross->Find<NormalButton>())
        normal->OnClickButton();
}

}
