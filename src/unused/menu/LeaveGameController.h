#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class PopupWithAdditionalButton;

/// Leaves the match at once when the button of a popup is pressed.
class LeaveGameController : public Component {
    FIELDS(LeaveGameController, Component, popupWithAdditionalButton)

public:
    Ref<PopupWithAdditionalButton> popupWithAdditionalButton;  ///< Unless set, that of its own object.

    void OnCreate() override;

private:
    void OnAdditionalButtonClick();
};

}
