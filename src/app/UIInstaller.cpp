/*
 * Finds the UIManager on the object of the root canvas, which must have one, and offers it through
 * both CachedManagers and the container.
 */
#include "app/UIInstaller.h"

#include "app/CachedManagers.h"
#include "engine/ui/Canvas.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"

namespace GameFlow {

COMPONENT(UIInstaller)

void UIInstaller::InstallBindings(Container& container) {
    CachedManagers::NewUiManager = rootCanvas->GetOwner().Find<UIManager>();
    container.Bind(*CachedManagers::NewUiManager);
}

void UIInstaller::OnStart() {
    UiManager::Instance().Clear();
}

}
