#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shakes when it is touched in vain: a button that is locked, or a level that lies ahead.
class Refusal : public Component, public Touchable {
    FIELDS(Refusal, Component)

public:
    void OnPress(const Touch&) override {}  ///< So that what lies behind does not get it.
    void OnRelease(const Touch& touch) override;
};

}
