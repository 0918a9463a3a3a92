/*
 * Raises the event before it switches the visibility, so listeners run before SetActiveWidget is
 * called.
 */
#include "foundation/windows/WidgetBase.h"

namespace GameFlow {

COMPONENT(WidgetBase)

void WidgetBase::Show() {
    OnShow(*this);
    SetActiveWidget(true);
}

void WidgetBase::Hide() {
    OnHide(*this);
    SetActiveWidget(false);
}

}
