/*
 * Reacts to the results of login requests: a successful login hides the popup, and the error
 * USER_HAVE_FB_ACCOUNT puts it into the merge state with other texts. Other errors change nothing
 * here.
 */
#include "ui/legacy/popups/messages/SwitchLinkPopup.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "online/HTTPRequestManager.h"

namespace GameFlow {

COMPONENT(SwitchLinkPopup)

void SwitchLinkPopup::OnEnable() {
    Listen(HTTPRequestManager::OnSuccessfulLogin, [this] { Hide(); });
    Listen(HTTPRequestManager::OnResponseError, &SwitchLinkPopup::HTTPRequestManager_OnResponseError);
    linkButton->GetOwner().SetActive(HTTPRequestManager::Instance().GetFacebookToken().empty());
}

void SwitchLinkPopup::SetMergeState(bool isMerge) {
    // std::exchange stores the new value and returns the old one, so a second call with true
    // leaves the labels alone.
    if (std::exchange(_isMergeState, isMerge) != isMerge)
        SwitchState();
}

void SwitchLinkPopup::SwitchState() {
    switchButtonLabel->SetText("ui.popup.linkswitch.yes.button.label");
    linkButtonLabel->SetText("ui.popup.linkswitch.no.button.label");
    mainLabel->SetText("ui.popup.linkswitch.merge.body.label");
}

void SwitchLinkPopup::HTTPRequestManager_OnResponseError(const ErrorResponseMessage& error) {
    if (error.message == ErrorMessages::USER_HAVE_FB_ACCOUNT)
        SetMergeState(true);
}

}
