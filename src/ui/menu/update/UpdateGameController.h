#pragma once

#include "foundation/GameFlow.h"
#include "ui/menu/update/UpdateGame.h"

namespace GameFlow {

class PopupWithAdditionalButton;

/// Knows what the button of UpdateGamePopup does.
class UpdateGameController : public Component {
    FIELDS(UpdateGameController, Component, popup)

public:
    Ref<PopupWithAdditionalButton> popup;  ///< Unless set, that of its own object.

    void OnCreate() override;

private:
    void OnUpdateGameButtonClick();

    UpdateGame _updateGame;
};

}
