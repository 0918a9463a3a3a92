#include "ui/chests/BackgroundWidget.h"

#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(BackgroundWidget)

void BackgroundWidget::SetRaysColor(Color color) {
    Tween(*rays).Color(color, 0.25s);
}

// At once, so that what is won always comes after it and is the window on top.
void BackgroundWidget::Show() {
    AnimatedUiGeneralWidget::Show();
}

// Whoever stands behind the stage can see the player again.
void BackgroundWidget::Hide() {
    EventsDispatcher::Instance().CallOpedFreeChest();
    Popup::Hide();
}

}
