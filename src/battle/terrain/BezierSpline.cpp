#include "battle/terrain/BezierSpline.h"

#include "battle/terrain/Bezier.h"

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
    const auto [p, share] = Find(t);
    return Bezier::GetPoint(p[0], p[1], p[2], p[3], share);
}

Vec2 BezierSpline::GetVelocity(float t) const {
    const auto [p, share] = Find(t);
    return Bezier::GetFirstDerivative(p[0], p[1], p[2], p[3], share);
}

}
