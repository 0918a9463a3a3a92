#pragma once

#include "foundation/GameFlow.h"
#include "ui/menu/update/UpdateGame.h"

namespace GameFlow {

class PopupWithAdditionalButton;

/// Connects the button of UpdateGamePopup with UpdateGame.
class UpdateGameController : public Component {
    FIELDS(UpdateGameController, Component, popup)

public:
    Ref<PopupWithAdditionalButton> popup;  ///< If not set, that of the same object is used.

    void OnCreate() override;

private:
    void OnUpdateGameButtonClick();

    UpdateGame _updateGame;
};

}
