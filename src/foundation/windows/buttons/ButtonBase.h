#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Hears when a finger comes down on its object and when it goes up, wherever that is.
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
