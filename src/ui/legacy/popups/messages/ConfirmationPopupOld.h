#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace GameFlow {

/// Asks whether the player really wants to leave the match.
class ConfirmationPopupOld : public GUIPopup {
    FIELDS(ConfirmationPopupOld, GUIPopup, cancelButton, exitButton)

public:
    Ref<SimpleButton> cancelButton;
    Ref<SimpleButton> exitButton;

    void OnCreate() override;

protected:
    void CloseButton_OnClick() override;
    virtual void ExitButton_OnClick();
};

}
