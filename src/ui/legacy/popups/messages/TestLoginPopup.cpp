/*
 * Starts a login from either button and hides the popup without waiting for the result. Cancelling
 * asks for an anonymous account at once, while OK tries the Game Center login first.
 */
#include "ui/legacy/popups/messages/TestLoginPopup.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "online/HTTPRequestManager.h"

namespace GameFlow {

COMPONENT(TestLoginPopup)

void TestLoginPopup::OnCreate() {
    GUIPopup::OnCreate();
    okButton->onClick.Add(this, &TestLoginPopup::OkButton_OnClick);
    cancelButton->onClick.Add(this, &TestLoginPopup::CancelButton_OnClick);
}

void TestLoginPopup::CancelButton_OnClick() {
    HTTPRequestManager::Instance().AnonymousLoginRequest([](bool) {});
    Hide();
}

void TestLoginPopup::OkButton_OnClick() {
    Hide();
    HTTPRequestManager::Instance().LoginOrJoinWithGamecenterRequest(
        [](bool hasWorked) {
            // The anonymous login is the fallback if the first one fails.
            if (!hasWorked)
                HTTPRequestManager::Instance().AnonymousLoginRequest([](bool) {});
        },
        true);
}

}
