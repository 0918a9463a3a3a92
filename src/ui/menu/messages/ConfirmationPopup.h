#pragma once

#include "ui/menu/messages/PopupWithAdditionalButton.h"

namespace GameFlow {

class SimpleButton;

/// A popup with a question and two buttons. Another component of the same object decides what the buttons do.
class ConfirmationPopup : public PopupWithAdditionalButton {
    FIELDS(ConfirmationPopup, PopupWithAdditionalButton, skipButton)

public:
    Ref<SimpleButton> skipButton;
};

}
