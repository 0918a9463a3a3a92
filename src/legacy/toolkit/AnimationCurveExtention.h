#pragma once

#include "engine/animation/Curve.h"

namespace GameFlow {

class AnimationCurveExtention {
public:
    /// The nearest multiple of a step; halves go to the even one.
    static float RoundTo(float x, float step);

    /// Lets a curve begin and end at these times, each with such a multiple.
    static void RoundEdges(engine::Curve& curve, float startTime, float endTime, float yStep);
};

}
