#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shakes its object and plays a sound at a tap, unless the object has a button that is enabled. For locked
/// buttons, and for levels on the map that can't be played now.
class ShakesIfLocked : public Component, public Touchable {
    FIELDS(ShakesIfLocked, Component)

public:
    /// Does nothing, but takes the touch, so that objects behind this one don't get it.
    void OnPress(const Touch&) override {}
    void OnRelease(const Touch& touch) override;
};

}
