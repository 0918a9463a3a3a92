#include "app/UIInstaller.h"

#include "app/CachedManagers.h"
#include "engine/device/Device.h"
#include "engine/ui/Canvas.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "ui/menu/messages/AddressPopup.h"

namespace GameFlow {

COMPONENT(UIInstaller)

void UIInstaller::InstallBindings(Container& container) {
    CachedManagers::NewUiManager = rootCanvas->GetOwner().Find<UIManager>();
    container.Bind(*CachedManagers::NewUiManager);
    engine::Device::Get().OnPageNotOpened.Add(this, &AddressPopup::ShowAddress);
}

void UIInstaller::OnStart() {
    UiManager::Instance().Clear();
}

}
