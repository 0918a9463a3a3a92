#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

/// A button that also raises onDown at each press, and onDrag at each movement of the finger that follows,
/// even if SimpleButton ignores the press.
class AdvancedButton : public SimpleButton {
    FIELDS(AdvancedButton, SimpleButton)

public:
    Event<> onDown;
    Event<> onDrag;

    void OnPointerDown(const Touch& touch) override;
    void OnDrag(const Touch&) override { onDrag(); }
};

}
