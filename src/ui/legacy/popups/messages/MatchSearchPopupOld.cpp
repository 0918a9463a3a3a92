/*
 * Cancelling goes the same way as closing: the websocket connection is dropped and opened again,
 * and then the base class handles the close click.
 */
#include "ui/legacy/popups/messages/MatchSearchPopupOld.h"

#include "battle/online/WebsocketsManager.h"
#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(MatchSearchPopupOld)

void MatchSearchPopupOld::OnCreate() {
    GUIPopup::OnCreate();
    cancelButton->onClick.Add(this, &MatchSearchPopupOld::CloseButton_OnClick);
}

void MatchSearchPopupOld::CloseButton_OnClick() {
    WebsocketsManager::Instance().Disconnect(true);
    WebsocketsManager::Instance().Connect();
    GUIPopup::CloseButton_OnClick();
}

}
