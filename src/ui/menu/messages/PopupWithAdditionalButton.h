#pragma once

#include "ui/menu/messages/TextPopup.h"

namespace GameFlow {

class ButtonBase;

/// A popup that says something, with a button for whoever knows what to do about it: a component beside it.
class PopupWithAdditionalButton : public TextPopup {
    FIELDS(PopupWithAdditionalButton, TextPopup, additionalButton)

public:
    Ref<ButtonBase> additionalButton;
};

}
