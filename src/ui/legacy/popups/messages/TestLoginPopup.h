#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Asks whether to log in with the device's account. Otherwise the player gets an anonymous account.
class TestLoginPopup : public GUIPopup {
    FIELDS(TestLoginPopup, GUIPopup, okButton, cancelButton)

public:
    Ref<SimpleButton> okButton;
    Ref<SimpleButton> cancelButton;

    void OnCreate() override;

private:
    void OkButton_OnClick();
    void CancelButton_OnClick();
};

}
