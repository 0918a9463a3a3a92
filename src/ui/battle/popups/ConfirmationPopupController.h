#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ConfirmationPopup;

/// Leaves the match when the player confirms this in the ConfirmationPopup.
class ConfirmationPopupController : public Component {
    FIELDS(ConfirmationPopupController, Component, confirmationPopup)

public:
    Ref<ConfirmationPopup> confirmationPopup;  ///< If not set, the popup of the same object.

    void OnCreate() override;

private:
    void OnSkipButtonClick();
};

}
