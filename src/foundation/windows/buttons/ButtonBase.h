#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Base of buttons. OnPointerUp is called when the finger is lifted, even outside of the button.
class ButtonBase : public Component, public Touchable {
    FIELDS(ButtonBase, Component)

public:
    Event<> onClick;

    virtual void OnPointerDown(const Touch& touch) = 0;
    virtual void OnPointerUp(const Touch& touch) = 0;

    void OnPress(const Touch& touch) override { OnPointerDown(touch); }
    void OnRelease(const Touch& touch) override { OnPointerUp(touch); }
};

}
