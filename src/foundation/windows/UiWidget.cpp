/*
 * Shows or hides a part of a window through its root object, not through a canvas as whole windows
 * do.
 */
#include "foundation/windows/UiWidget.h"

namespace GameFlow {

COMPONENT(UiWidget)

void UiWidget::SetActiveWidget(bool active) {
    root->SetActive(active);
}

}
