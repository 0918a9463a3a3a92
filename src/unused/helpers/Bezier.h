#pragma once

#include "engine/core/Vec3.h"

#include <vector>

namespace Modules::General::HelperClasses {

/// Points on lines that are bent by one or two pivots. A share of 0 is the start, and 1 the end.
class Bezier {
    using Vec3 = engine::Vec3;

public:
    using Curve = std::vector<Vec3>;

    static Vec3 GetLinearPoint(const Vec3& start, const Vec3& end, float t);
    static Vec3 GetQuadraticPoint(const Vec3& start, const Vec3& end, const Vec3& pivot, float t);
    static Vec3 GetCubicPoint(const Vec3& start, const Vec3& end, const Vec3& pivot1, const Vec3& pivot2,
                              float t);

    // So many points at equal shares, up to the end. The start is not among them.
    static Curve GetLinearCurve(const Vec3& start, const Vec3& end, int pointsCount);
    static Curve GetQuadraticCurve(const Vec3& start, const Vec3& end, const Vec3& pivot, int pointsCount);
    static Curve GetCubicCurve(const Vec3& start, const Vec3& end, const Vec3& pivot1, const Vec3& pivot2,
                               int pointsCount);

    /// An arc whose pivot lies so many halves of the way to the right, or to the left if it is negative.
    static Curve GetQuadraticCurve(const Vec3& start, const Vec3& end, float curviness, int pointsCount);
};

}
