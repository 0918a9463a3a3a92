/*
 * Evaluates quadratic and cubic Bezier curves, with t limited to 0 to 1 so that no result lies
 * beyond the end points.
 */
#include "battle/terrain/Bezier.h"

#include <algorithm>

namespace GameFlow {

Vec2 Bezier::GetPoint(Vec2 p0, Vec2 p1, Vec2 p2, float t) {
    const float u = std::clamp(t, 0.0f, 1.0f);
    const float v = 1 - u;
    // The weights add up to 1: at 0.5 they are 0.25, 0.5 and 0.25.
    return p0 * (v * v) + p1 * (2 * v * u) + p2 * (u * u);
}

Vec2 Bezier::GetPoint(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t) {
    const float u = std::clamp(t, 0.0f, 1.0f);
    const float v = 1 - u;
    return p0 * (v * v * v) + p1 * (3 * v * v * u) + p2 * (3 * v * u * u) + p3 * (u * u * u);
}

Vec2 Bezier::GetFirstDerivative(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t) {
    const float u = std::clamp(t, 0.0f, 1.0f);
    const float v = 1 - u;
    return (p1 - p0) * (3 * v * v) + (p2 - p1) * (6 * v * u) + (p3 - p2) * (3 * u * u);
}

}
