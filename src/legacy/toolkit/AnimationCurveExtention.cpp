/*
 * Snaps the ends of a curve to given times and rounded values, and leaves the points between them
 * as they are.
 */
#include "legacy/toolkit/AnimationCurveExtention.h"

#include <cmath>

namespace GameFlow {

float AnimationCurveExtention::RoundTo(float x, float step) {
    // With a step of 0.25, 0.3 becomes nearbyint(1.2) = 1 and so 0.25. The step must not be 0.
    return std::nearbyint(x / step) * step;
}

void AnimationCurveExtention::RoundEdges(engine::Curve& curve, float startTime, float endTime, float yStep) {
    auto points = curve.GetPoints();
    // A single point would be both first and last, and an empty curve has neither.
    if (points.size() < 2)
        return;
    points.front().time = startTime;
    points.front().value = RoundTo(points.front().value, yStep);
    points.back().time = endTime;
    points.back().value = RoundTo(points.back().value, yStep);
    curve = engine::Curve(std::move(points));
}

}
