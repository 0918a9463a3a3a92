#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

/// A button whose text can be changed by code.
class ButtonWithText : public SimpleButton {
    FIELDS(ButtonWithText, SimpleButton, text)

public:
    Ref<Text> text;  ///< The text. If null, the first text on the button.

    void OnCreate() override;
    virtual void SetText(const std::string& value);
    void SetTextColor(const Color& value);
    void SetActiveText(bool active);
};

}
