#include "ui/chests/BackgroundWidget.h"

#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(BackgroundWidget)

void BackgroundWidget::SetRaysColor(Color color) {
    Tween(*rays).Color(color, 0.25s);
}

// Shows the dark background of a window with prizes. Doesn't use the delay of Popup::Show, so that the window
// itself always opens later and lies above the background.
void BackgroundWidget::Show() {
    AnimatedUiGeneralWidget::Show();
}

// Closes the dark background of a window with prizes, and lets the menu and the shop update their badges.
void BackgroundWidget::Hide() {
    EventsDispatcher::Instance().CallOpedFreeChest();
    Popup::Hide();
}

}
