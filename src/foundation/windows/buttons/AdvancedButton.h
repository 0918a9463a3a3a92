#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

/// A button that also raises onDown at each press, even if SimpleButton ignores the press.
class AdvancedButton : public SimpleButton {
    FIELDS(AdvancedButton, SimpleButton)

public:
    Event<> onDown;

    void OnPointerDown(const Touch& touch) override;
};

}
