/*
 * Hands the store link from UrlContainer to the device, which opens the page.
 */
#include "ui/menu/update/UpdateGame.h"

#include "engine/device/Device.h"
#include "foundation/UrlContainer.h"

namespace GameFlow {

void UpdateGame::ShowMarketPage() const {
    engine::Device::Get().OpenPage(UrlContainer::Instance().androidMarketLink);
}

}
