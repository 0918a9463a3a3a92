#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenRotation;

/// Swings the barrel of a tank to an angle, as fast as its gears allow. The tank looks where it points.
class Barrel : public Component {
    FIELDS(Barrel, Component, tweenRotation)

public:
    Ref<TweenRotation> tweenRotation;
    float AngleForTargeting = 0;  ///< Where it goes: degrees counter-clockwise from the right.

    void Rotate(float angle);

    void OnStep() override;
};

}
