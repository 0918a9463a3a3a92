#pragma once

#include "ui/menu/messages/PopupWithAdditionalButton.h"

namespace GameFlow {

class SimpleButton;

/// A question with two buttons. Another component of the same object decides what they do.
class ConfirmationPopup : public PopupWithAdditionalButton {
    FIELDS(ConfirmationPopup, PopupWithAdditionalButton, skipButton)

public:
    Ref<SimpleButton> skipButton;
};

}
