/*
 * Requests the window by its type and ignores the result.
 */
#include "unused/windows/WidgetLoader.h"

#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(WidgetLoader)

void WidgetLoader::OnStart() {
    UiManager::Instance().Get(widget->GetType());
}

}
