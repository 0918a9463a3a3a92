/*
 * Finds the UIManager from the owner of the root canvas, publishes it through CachedManagers and
 * binds it in the container.
 */
#include "gameflow/UIInstaller.h"

#include "engine/ui/Canvas.h"
#include "gameflow/CachedManagers.h"
#include "ui/framework/views/UIManager.h"

namespace GameFlow {

COMPONENT(UIInstaller)

void UIInstaller::InstallBindings(Container& container) {
    CachedManagers::NewUiManager = rootCanvas->GetOwner().Find<UIManager>();
    container.Bind(*CachedManagers::NewUiManager);
}

}
