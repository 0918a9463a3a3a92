/*
 * Fills the popup that UiManager holds with the address before showing it, with "no_browser" as
 * the reason.
 */
#include "ui/menu/messages/AddressPopup.h"

#include "foundation/windows/UiManager.h"

namespace GameFlow {

COMPONENT(AddressPopup)

void AddressPopup::ShowAddress(const std::string& address) {
    AddressPopup& popup = UiManager::Instance().Get<AddressPopup>();
    popup.SetMainText(address);
    popup.Show("no_browser");
}

}
