#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ConfirmationPopup;

/// Leaves the match when the player has confirmed that in the ConfirmationPopup.
class ConfirmationPopupController : public Component {
    FIELDS(ConfirmationPopupController, Component, confirmationPopup)

public:
    Ref<ConfirmationPopup> confirmationPopup;  ///< If this isn't set, the popup of the same object is used.

    void OnCreate() override;

private:
    void OnSkipButtonClick();
};

}
