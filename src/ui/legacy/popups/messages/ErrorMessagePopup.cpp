/*
 * Fills two labels with an error's code and text, writing the word "null" for whichever is absent,
 * and hides the popup from its OK button.
 */
#include "ui/legacy/popups/messages/ErrorMessagePopup.h"

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

COMPONENT(ErrorMessagePopup)

void ErrorMessagePopup::OnCreate() {
    GUIPopup::OnCreate();
    okButton->onClick.Add(this, [this] { Hide(); });
}

void ErrorMessagePopup::SetErrorCode(const std::optional<std::string>& code) {
    errorCodeLabel->SetText(code.value_or("null"));
}

void ErrorMessagePopup::SetErrorMassage(const std::optional<std::string>& message) {
    errorMessageLabel->SetText(message.value_or("null"));
}

}
