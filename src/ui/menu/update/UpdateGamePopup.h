#pragma once

#include "ui/menu/messages/PopupWithAdditionalButton.h"

namespace GameFlow {

/// A popup that tells the player that there is a newer version of the game.
class UpdateGamePopup : public PopupWithAdditionalButton {
    FIELDS(UpdateGamePopup, PopupWithAdditionalButton)
};

}
