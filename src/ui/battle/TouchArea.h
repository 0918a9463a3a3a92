#pragma once

#include "foundation/windows/buttons/AdvancedButton.h"

namespace GameFlow {

/// A place of the battle that hears of every finger on it. Other buttons do not hold it up, nor does it hold
/// up them: whoever lets go of the aim may fire at once.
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
