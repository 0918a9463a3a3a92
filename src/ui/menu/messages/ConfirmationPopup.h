#pragma once

#include "ui/menu/messages/TextPopup.h"

namespace GameFlow {

class ButtonBase;
class SimpleButton;

/// A question with two answers. A component beside it knows what they do.
class ConfirmationPopup : public TextPopup {
    FIELDS(ConfirmationPopup, TextPopup, additionalButton, skipButton)

public:
    Ref<ButtonBase> additionalButton;
    Ref<SimpleButton> skipButton;
};

}
