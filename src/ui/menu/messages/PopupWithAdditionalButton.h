#pragma once

#include "ui/menu/messages/TextPopup.h"

namespace GameFlow {

class ButtonBase;

/// A popup with a message and a second button. Another component of the same object handles that button.
class PopupWithAdditionalButton : public TextPopup {
    FIELDS(PopupWithAdditionalButton, TextPopup, additionalButton)

public:
    Ref<ButtonBase> additionalButton;
};

}
