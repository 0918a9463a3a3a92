#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenRotation;

/// Turns the barrel of a tank to an angle at a constant speed.
class Barrel : public Component {
    FIELDS(Barrel, Component, tweenRotation)

public:
    Ref<TweenRotation> tweenRotation;
    /// Never read. The angle to which the barrel turns, in degrees counter-clockwise from the right.
    float AngleForTargeting = 0;

    void Rotate(float angle);  ///< Not called.

    void OnStep() override;
};

}
