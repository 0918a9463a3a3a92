#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class PopupWithAdditionalButton;

/// Leaves the match when the additional button of a popup is pressed.
class LeaveGameController : public Component {
    FIELDS(LeaveGameController, Component, popupWithAdditionalButton)

public:
    Ref<PopupWithAdditionalButton> popupWithAdditionalButton;  ///< If null, the popup of the same object.

    void OnCreate() override;

private:
    void OnAdditionalButtonClick();
};

}
