#pragma once

#include "foundation/windows/buttons/AdvancedButton.h"

namespace GameFlow {

/// A place of the battle that hears of every finger that leaves it, also if its press didn't count: a drag
/// that never ended would go on with the next finger, wherever that lands.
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
