#include "ui/chests/BackgroundWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(BackgroundWidget)

void BackgroundWidget::SetRaysColor(Color color) {
    Tween(*rays).Color(color, 0.25s);
}

// Without the delay of Popup::Show, so that the window with the prizes opens later and lies above this one. A
// gift shows the background before its prizes do: if it faded in again, the menu would flash up.
void BackgroundWidget::Show() {
    if (raycaster->takesTouches)
        UiGeneralWidget::Show();
    else
        AnimatedUiGeneralWidget::Show();
}

// CallOpedFreeChest lets the menu and the shop update their badges.
void BackgroundWidget::Hide() {
    EventsDispatcher::Instance().CallOpedFreeChest();
    Popup::Hide();
}

}
