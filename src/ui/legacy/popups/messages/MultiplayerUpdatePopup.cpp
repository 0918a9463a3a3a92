/*
 * Sends the player to the page at androidMarketLink in UrlContainer when the update button is
 * clicked, and then hides the popup.
 */
#include "ui/legacy/popups/messages/MultiplayerUpdatePopup.h"

#include "engine/device/Device.h"
#include "foundation/UrlContainer.h"
#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(MultiplayerUpdatePopup)

void MultiplayerUpdatePopup::OnCreate() {
    GUIPopup::OnCreate();
    updateButton->onClick.Add(this, &MultiplayerUpdatePopup::UpdateButton_OnClick);
}

void MultiplayerUpdatePopup::UpdateButton_OnClick() {
    Device::Get().OpenPage(UrlContainer::Instance().androidMarketLink);
    Hide();
}

}
