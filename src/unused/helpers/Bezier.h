#pragma once

#include "engine/core/Vec3.h"

#include <vector>

namespace Modules::General::HelperClasses {

/// Points of straight lines and Bézier curves. t goes from 0 at the start to 1 at the end.
class Bezier {
    using Vec3 = engine::Vec3;

public:
    using Curve = std::vector<Vec3>;

    static Vec3 GetLinearPoint(const Vec3& start, const Vec3& end, float t);
    static Vec3 GetQuadraticPoint(const Vec3& start, const Vec3& end, const Vec3& pivot, float t);
    static Vec3 GetCubicPoint(const Vec3& start, const Vec3& end, const Vec3& pivot1, const Vec3& pivot2,
                              float t);

    // Points at equal steps of t, with the end but without the start.
    static Curve GetLinearCurve(const Vec3& start, const Vec3& end, int pointsCount);
    static Curve GetQuadraticCurve(const Vec3& start, const Vec3& end, const Vec3& pivot, int pointsCount);
    static Curve GetCubicCurve(const Vec3& start, const Vec3& end, const Vec3& pivot1, const Vec3& pivot2,
                               int pointsCount);

    /// An arc that bends to the right, or to the left if curviness is below 0. With 1, its height is a
    /// quarter of the distance from start to end.
    static Curve GetQuadraticCurve(const Vec3& start, const Vec3& end, float curviness, int pointsCount);
};

}
