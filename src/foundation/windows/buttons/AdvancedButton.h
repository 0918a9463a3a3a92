#pragma once

#include "foundation/windows/buttons/SimpleButton.h"

namespace GameFlow {

/// Also tells when a finger comes down, even if that press doesn't count.
class AdvancedButton : public SimpleButton {
    FIELDS(AdvancedButton, SimpleButton)

public:
    Event<> onDown;

    void OnPointerDown(const Touch& touch) override;
};

}
