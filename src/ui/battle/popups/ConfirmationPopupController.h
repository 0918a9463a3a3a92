#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ConfirmationPopup;

/// Leads the player out of a match, when the question whether to leave was answered with yes.
class ConfirmationPopupController : public Component {
    FIELDS(ConfirmationPopupController, Component, confirmationPopup)

public:
    Ref<ConfirmationPopup> confirmationPopup;  ///< Unless set, that of its own object.

    void OnCreate() override;

private:
    void OnSkipButtonClick();
};

}
