#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// For locked buttons and levels: shakes and plays a sound at a tap, unless the object's button is enabled.
class ShakesIfLocked : public Component, public Touchable {
    FIELDS(ShakesIfLocked, Component)

public:
    /// Does nothing, but takes the touch, so that objects behind this one don't get it.
    void OnPress(const Touch&) override {}
    void OnRelease(const Touch& touch) override;
};

}
