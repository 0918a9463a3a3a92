#pragma once

#include "engine/animation/Curve.h"

namespace GameFlow {

class AnimationCurveExtention {
public:
    /// Returns the nearest multiple of the step. Halfway between two multiples, the even one counts.
    static float RoundTo(float x, float step);

    /// Moves the first and the last point to the given times, and rounds their values to multiples of yStep.
    static void RoundEdges(engine::Curve& curve, float startTime, float endTime, float yStep);
};

}
