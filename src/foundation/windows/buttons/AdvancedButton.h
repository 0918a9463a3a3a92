#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

/// A button that also raises an event at each press, even if the press is ignored as a click.
class AdvancedButton : public SimpleButton {
    FIELDS(AdvancedButton, SimpleButton)

public:
    Event<> onDown;

    void OnPointerDown(const Touch& touch) override;
};

}
