#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ConfirmationPopup;

/// Leaves the match when the player confirms this in the ConfirmationPopup.
class ConfirmationPopupController : public Component {
    FIELDS(ConfirmationPopupController, Component, confirmationPopup)

public:
    /// The popup with the question. If not set, the popup of the same object is used.
    Ref<ConfirmationPopup> confirmationPopup;

    void OnCreate() override;

private:
    void OnSkipButtonClick();
};

}
