/*
 * Stores a line as cubic curves laid end to end, in which neighbouring curves share a point, so n
 * curves need 3n + 1 points and n + 1 modes. Queries go through Find, which turns t into a curve
 * and a share of it. Edits end in EnforceMode, which moves the control point opposite the edited
 * one as the mode demands. On a loop, the first and last points and modes must stay equal.
 */
#include "battle/terrain/BezierSpline.h"

#include "battle/terrain/Bezier.h"

#include <algorithm>
#include <array>
#include <stdexcept>

namespace GameFlow {

void BezierSpline::SetPoints(std::span<const Vec2> points, std::vector<BezierControlPointMode> modes) {
    _points.assign(points.begin(), points.end());
    _modes = std::move(modes);
    // Fills up missing modes with the enum's zero value and drops surplus ones.
    _modes.resize(std::size_t(GetCurveCount() + 1));
}

void BezierSpline::SetPointsInRange(std::span<const Vec2> newPoints, int startRange, int length) {
    SetPoints(newPoints.subspan(std::size_t(startRange), std::size_t(length - startRange)));
}

BezierSpline::Place BezierSpline::Find(float t) const {
    if (GetCurveCount() == 0)
        throw std::logic_error("A spline needs at least 4 points");
    // The end belongs to the last curve with share 1. The calculation below would start at the
    // last point and read beyond it.
    if (t >= 1)
        return {&_points[_points.size() - 4], 1};
    // With 7 points, t = 0.75 gives place 1.5: the curve from point 3, half way along.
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

float BezierSpline::GetLength(float step) const {
    float length = 0;
    Vec2 last = GetPoint(0);
    // Runs past 1 so that the end is included: step 0.3 ends with t = 1.2, which Find treats as 1.
    // The step must be above 0.
    for (float t = step; t < 1 + step; t += step) {
        const Vec2 next = GetPoint(t);
        length += (next - last).GetLength();
        last = next;
    }
    return length;
}

// Converts an index beyond one end of a loop. The first and the last point of a loop are the same.
int BezierSpline::Wrap(int index) const {
    // With 7 points, -1 becomes 5 and 7 becomes 1, which skips the doubled end point.
    const int last = GetControlPointCount() - 1;
    return !_loop ? index : index < 0 ? index + last : index > last ? index - last : index;
}

void BezierSpline::SetControlPoint(int index, Vec2 point) {
    // Must be measured before the point is overwritten, because the neighbours shift by the same
    // way.
    const Vec2 way = point - GetControlPoint(index);
    if (index % 3 == 0)
        for (const int neighbour : {Wrap(index - 1), Wrap(index + 1)})
            if (neighbour >= 0 && neighbour < GetControlPointCount())
                _points[std::size_t(neighbour)] += way;
    _points[std::size_t(index)] = point;
    if (_loop && (index == 0 || index == GetControlPointCount() - 1))
        _points.front() = _points.back() = point;
    EnforceMode(index);
}

BezierControlPointMode BezierSpline::GetControlPointMode(int index) const {
    return _modes[std::size_t(index + 1) / 3];
}

void BezierSpline::SetControlPointMode(int index, BezierControlPointMode mode) {
    const std::size_t place = std::size_t(index + 1) / 3;
    _modes[place] = mode;
    if (_loop && (place == 0 || place + 1 == _modes.size()))
        _modes.front() = _modes.back() = mode;
    EnforceMode(index);
}

// Moves a neighbour as the mode says. The control point with the given index stays in place.
void BezierSpline::EnforceMode(int index) {
    // Points 2, 3 and 4 all give 3, the point on the line between two curves.
    const int middle = (index + 1) / 3 * 3;
    const bool isEnd = middle == 0 || middle == GetControlPointCount() - 1;
    const BezierControlPointMode mode = GetControlPointMode(index);
    if (mode == BezierControlPointMode::Free || (isEnd && !_loop))
        return;
    // The neighbour on this side stays and the other one follows. If the middle point itself was
    // edited, the earlier neighbour stays.
    const int side = index <= middle ? -1 : 1;
    const Vec2 center = GetControlPoint(middle);
    Vec2& follower = _points[std::size_t(Wrap(middle - side))];
    Vec2 way = center - GetControlPoint(Wrap(middle + side));
    // Aligned keeps the follower's own distance; otherwise it mirrors the fixed neighbour. With
    // that neighbour 2 left of the center and the follower 5 away, it lands 5 or 2 to the right.
    if (mode == BezierControlPointMode::Aligned)
        way = way.GetNormalized() * (follower - center).GetLength();
    follower = center + way;
}

void BezierSpline::SetLoop(bool isLoop) {
    _loop = isLoop;
    if (!isLoop)
        return;
    _modes.back() = _modes.front();
    // Moves nothing by itself, but copies the first point onto the last and applies the mode
    // across the joint.
    SetControlPoint(0, GetControlPoint(0));
}

void BezierSpline::Reset() {
    SetPoints(std::array<Vec2, 4>{{{1, 0}, {2, 0}, {3, 0}, {4, 0}}});
}

void BezierSpline::AddCurve(float offset, int pointIndex, bool toLeft) {
    const int middle = (pointIndex + 1) / 3 * 3;
    const Vec2 start = GetControlPoint(middle);
    std::vector<Vec2> added;
    // Offset 10 adds points at +10, +20, +30, or to the left at -30, -20, -10, so x keeps its
    // order.
    for (int i = 1; i <= 3; ++i)
        added.push_back(start + Vec2{float(toLeft ? i - 4 : i) * offset, 0});
    _points.insert(_points.begin() + middle + (toLeft ? 0 : 1), added.begin(), added.end());
    _modes.insert(_modes.begin() + middle / 3 + (toLeft ? 0 : 1), BezierControlPointMode::Free);
}

void BezierSpline::RemoveCurve() {
    if (GetCurveCount() <= 1)
        return;
    _points.resize(_points.size() - 3);
    _modes.pop_back();
}

void BezierSpline::MakeHorizontal() {
    for (Vec2& point : _points)
        point.y = _points.front().y;
}

void BezierSpline::MakeVertical() {
    for (Vec2& point : _points)
        point.x = _points.front().x;
}

}
