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

// Popups of the older interface lie in no window.
void PopupShade::OnFrame() {
    const auto* window = GetOwner().FindInParents<UiGeneralWidget>();
    if (window ? window->IsBackPressed()
               : Keyboard::Get().IsBackNew() && !UiManager::Instance().CurrentWidget())
        PressCross();
}

void PopupShade::OnRelease(const Touch& touch) {
    if (!isDeaf && (touch.position - touch.start).GetLength() < TapReach)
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
