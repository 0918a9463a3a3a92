#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shakes the object and plays a sound when the player taps a locked button, or a level that can't be played
/// yet.
class ShakesIfLocked : public Component, public Touchable {
    FIELDS(ShakesIfLocked, Component)

public:
    void OnPress(const Touch&) override {}  ///< Needed to keep the touch from objects behind this one.
    void OnRelease(const Touch& touch) override;
};

}
