#pragma once

#include "ui/menu/messages/TextPopup.h"

namespace GameFlow {

class ButtonBase;

/// A message with a second button. Another component of the same object decides what it does.
class PopupWithAdditionalButton : public TextPopup {
    FIELDS(PopupWithAdditionalButton, TextPopup, additionalButton)

public:
    Ref<ButtonBase> additionalButton;
};

}
