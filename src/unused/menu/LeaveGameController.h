#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class PopupWithAdditionalButton;

/// Leaves the match when the additional button of a popup is pressed.
class LeaveGameController : public Component {
    FIELDS(LeaveGameController, Component, popupWithAdditionalButton)

public:
    /// If null, the popup of this component's object.
    Ref<PopupWithAdditionalButton> popupWithAdditionalButton;

    void OnCreate() override;

private:
    void OnAdditionalButtonClick();
};

}
