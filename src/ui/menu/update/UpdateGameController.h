#pragma once

#include "foundation/GameFlow.h"
#include "ui/menu/update/UpdateGame.h"

namespace GameFlow {

class PopupWithAdditionalButton;

/// Connects the button of UpdateGamePopup with UpdateGame.
class UpdateGameController : public Component {
    FIELDS(UpdateGameController, Component, popup)

public:
    /// The popup with the button. If not set, the popup of the same object is used.
    Ref<PopupWithAdditionalButton> popup;

    void OnCreate() override;

private:
    void OnUpdateGameButtonClick();

    UpdateGame _updateGame;
};

}
