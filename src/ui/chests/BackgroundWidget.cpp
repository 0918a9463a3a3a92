#include "ui/chests/BackgroundWidget.h"

#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(BackgroundWidget)

void BackgroundWidget::SetRaysColor(Color color) {
    Tween(*rays).Color(color, 0.25s);
}

// Opens without the delay of Popup::Show, so that the window with the prize always opens later and lies above
// this one.
void BackgroundWidget::Show() {
    AnimatedUiGeneralWidget::Show();
}

// Reports that the windows behind this one are visible again.
void BackgroundWidget::Hide() {
    EventsDispatcher::Instance().CallOpedFreeChest();
    Popup::Hide();
}

}
