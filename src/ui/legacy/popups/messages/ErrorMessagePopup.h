/*
 * Declares a popup that takes the code and the text through separate setters, so a caller has to
 * call both to replace the texts of an earlier error.
 */
#pragma once

#include "ui/legacy/popups/GUIPopup.h"

#include <optional>

namespace GameFlow {

/// Shows an error message of the account server.
class ErrorMessagePopup : public GUIPopup {
    FIELDS(ErrorMessagePopup, GUIPopup, errorCodeLabel, errorMessageLabel, okButton)

public:
    Ref<Text> errorCodeLabel;
    Ref<Text> errorMessageLabel;
    Ref<SimpleButton> okButton;

    void SetErrorCode(const std::optional<std::string>& code);
    void SetErrorMassage(const std::optional<std::string>& message);

    void OnCreate() override;
};

}
