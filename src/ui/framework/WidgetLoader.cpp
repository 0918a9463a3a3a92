/*
 * Asks UiManager for the widget's type as soon as it starts.
 */
#include "ui/framework/WidgetLoader.h"

#include "ui/framework/UiManager.h"

namespace GameFlow {

COMPONENT(WidgetLoader)

void WidgetLoader::OnStart() {
    UiManager::Instance().Get(widget->GetType());
}

}
