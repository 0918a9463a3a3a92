/*
 * Computes points of curves as weighted sums of the ends and pivots. The curve functions pass a
 * point function to Sample, which calls it at equal steps of t. The overload with a curviness
 * first derives a pivot and then works like the quadratic one.
 */
#include "unused/helpers/Bezier.h"

namespace Modules::General::HelperClasses {

using engine::Vec3;

namespace {

template<typename GetPoint>
Bezier::Curve Sample(int pointsCount, const GetPoint& getPoint) {
    Bezier::Curve points;
    // Starts at 1 because the start point is left out, so curves can be joined without a double
    // point: a count of 4 gives t = 0.25, 0.5, 0.75 and 1. A count of 0 or less gives an empty
    // curve.
    for (int i = 1; i <= pointsCount; ++i)
        points.push_back(getPoint(1 / float(pointsCount) * float(i)));
    return points;
}

}

Vec3 Bezier::GetLinearPoint(const Vec3& start, const Vec3& end, float t) {
    return start + (end - start) * t;
}

Vec3 Bezier::GetQuadraticPoint(const Vec3& start, const Vec3& end, const Vec3& pivot, float t) {
    const float u = 1 - t;
    return start * (u * u) + pivot * (2 * u * t) + end * (t * t);
}

Vec3 Bezier::GetCubicPoint(const Vec3& start, const Vec3& end, const Vec3& pivot1, const Vec3& pivot2,
                           float t) {
    const float u = 1 - t;
    return start * (u * u * u) + pivot1 * (3 * u * u * t) + pivot2 * (3 * u * t * t) + end * (t * t * t);
}

Bezier::Curve Bezier::GetLinearCurve(const Vec3& start, const Vec3& end, int pointsCount) {
    return Sample(
        pointsCount, [&](float t) { return GetLinearPoint(start, end, t); });
}

Bezier::Curve Bezier::GetQuadraticCurve(const Vec3& start, const Vec3& end, const Vec3& pivot,
                                        int pointsCount) {
    return Sample(
        pointsCount, [&](float t) { return GetQuadraticPoint(start, end, pivot, t); });
}

Bezier::Curve Bezier::GetCubicCurve(const Vec3& start, const Vec3& end, const Vec3& pivot1,
                                    const Vec3& pivot2, int pointsCount) {
    constexpr float SamePlace = 1e-5f;
    // The single pivot of the quadratic curve pulls less than two equal cubic ones: at t = 0.5 it
    // weighs 0.5, not 0.75.
    if ((pivot1 - pivot2).GetLength() < SamePlace)
        return GetQuadraticCurve(start, end, pivot1, pointsCount);
    return Sample(pointsCount, [&](float t) { return GetCubicPoint(start, end, pivot1, pivot2, t); });
}

Bezier::Curve Bezier::GetQuadraticCurve(const Vec3& start, const Vec3& end, float curviness,
                                        int pointsCount) {
    if (curviness == 0)
        return GetLinearCurve(start, end, pointsCount);
    const engine::Vec2 way = (end - start).GetFlat();
    const engine::Vec2 middle = (start + end).GetFlat() * 0.5f;
    // The curve gets only half as far from the middle as its pivot. With a distance of 8 and a
    // curviness of 1, the pivot is 4 away and the arc 2 high. The length includes z, but the
    // direction is flat.
    const float height = (end - start).GetLength() * 0.5f * curviness;
    const Vec3 pivot = Vec3::From(middle - way.GetNormalized().GetPerpendicular() * height);
    return GetQuadraticCurve(start, end, pivot, pointsCount);
}

}
