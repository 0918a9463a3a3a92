#include "ui/legacy/popups/messages/FacebookLoginPopup.h"

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(FacebookLoginPopup)

void FacebookLoginPopup::OnCreate() {
    GUIPopup::OnCreate();
    loginButton->SetInteractable(false);
}

}
