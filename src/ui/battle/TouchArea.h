#pragma once

#include "foundation/windows/buttons/AdvancedButton.h"

namespace GameFlow {

/// A part of the screen that raises onClick whenever a touch ends, also if the touch was cancelled.
/// BattleTouches needs that: a drag whose end was missed would go on with the next touch.
class TouchArea : public AdvancedButton {
    FIELDS(TouchArea, AdvancedButton)

public:
    void OnPointerDown(const Touch& touch) override;
    void OnPointerUp(const Touch& touch) override;
    void OnCancel() override { OnPointerUp({}); }
    void OnDisable() override { OnPointerUp({}); }

private:
    bool _isDown = false;
};

}
