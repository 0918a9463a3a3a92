#pragma once

#include "engine/core/Vec2.h"

#include <span>
#include <vector>

namespace GameFlow {

using engine::Vec2;

/// A smooth line from the first to the last of its points. It goes through every third one; those in between
/// pull it to their side.
class BezierSpline {
public:
    void SetPoints(std::span<const Vec2> points) { _points.assign(points.begin(), points.end()); }

    int GetControlPointCount() const { return int(_points.size()); }
    int GetCurveCount() const { return (GetControlPointCount() - 1) / 3; }

    // At the beginning t is 0, at the end 1.
    Vec2 GetPoint(float t) const;
    Vec2 GetVelocity(float t) const;
    Vec2 GetDirection(float t) const { return GetVelocity(t).GetNormalized(); }
    Vec2 GetNormale(float t) const {
        return GetDirection(t).GetPerpendicular();
    }  ///< To the left of the line.

private:
    /// Four points and how far it is from the first to the last of them.
    struct Place {
        const Vec2* points;
        float share;
    };
    Place Find(float t) const;

    std::vector<Vec2> _points;
};

}
