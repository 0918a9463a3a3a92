#include "battle/terrain/BezierSpline.h"

#include <algorithm>
#include <stdexcept>

namespace GameFlow {

BezierSpline::Place BezierSpline::Find(float t) const {
    if (GetCurveCount() == 0)
        throw std::logic_error("A spline needs at least 4 points");
    if (t >= 1)
        return {&_points[_points.size() - 4], 1};
    const float place = std::max(t, 0.0f) * float(GetCurveCount());
    const int curve = int(place);
    return {&_points[std::size_t(curve) * 3], place - float(curve)};
}

Vec2 BezierSpline::GetPoint(float t) const {
    const auto [p, u] = Find(t);
    const float v = 1 - u;
    return p[0] * (v * v * v) + p[1] * (3 * v * v * u) + p[2] * (3 * v * u * u) + p[3] * (u * u * u);
}

Vec2 BezierSpline::GetDirection(float t) const {
    const auto [p, u] = Find(t);
    const float v = 1 - u;
    const Vec2 velocity =
        (p[1] - p[0]) * (3 * v * v) + (p[2] - p[1]) * (6 * v * u) + (p[3] - p[2]) * (3 * u * u);
    return velocity.GetNormalized();
}

}
