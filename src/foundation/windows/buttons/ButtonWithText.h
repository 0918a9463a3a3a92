#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

/// A button whose words change.
class ButtonWithText : public SimpleButton {
    FIELDS(ButtonWithText, SimpleButton, text)

public:
    Ref<Text> text;  ///< Unless set, the first text on it.

    void OnCreate() override;
    virtual void SetText(const std::string& value);
    void SetTextColor(const Color& value);
    void SetActiveText(bool active);
};

}
