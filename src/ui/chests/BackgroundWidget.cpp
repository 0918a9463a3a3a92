#include "ui/chests/BackgroundWidget.h"

#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(BackgroundWidget)

void BackgroundWidget::SetRaysColor(Color color) {
    Tween(*rays).Color(color, 0.25s);
}

// Without the delay of Popup::Show, so that the window with the prizes opens later and lies above this one.
void BackgroundWidget::Show() {
    AnimatedUiGeneralWidget::Show();
}

// CallOpedFreeChest lets the menu and the shop update their badges.
void BackgroundWidget::Hide() {
    EventsDispatcher::Instance().CallOpedFreeChest();
    Popup::Hide();
}

}
