#pragma once

#include "foundation/GameFlow.h"
#include "ui/menu/update/UpdateGame.h"

namespace GameFlow {

class PopupWithAdditionalButton;

/// Handles the button of UpdateGamePopup.
class UpdateGameController : public Component {
    FIELDS(UpdateGameController, Component, popup)

public:
    Ref<PopupWithAdditionalButton> popup;  ///< If this isn't set, the popup of the same object is used.

    void OnCreate() override;

private:
    void OnUpdateGameButtonClick();

    UpdateGame _updateGame;
};

}
