#pragma once

#include "battle/terrain/BezierControlPointMode.h"
#include "engine/core/Vec2.h"

#include <span>
#include <vector>

namespace GameFlow {

using engine::Vec2;

/// A smooth line from its first to its last control point. The line goes through every third control point.
/// The points in between pull the line towards them.
class BezierSpline {
public:
    void SetPoints(std::span<const Vec2> points, std::vector<BezierControlPointMode> modes = {});

    /// Not called. Takes the points of newPoints from index startRange up to, but not including, length.
    void SetPointsInRange(std::span<const Vec2> newPoints, int startRange, int length);

    const std::vector<Vec2>& GetPoints() const { return _points; }
    const std::vector<BezierControlPointMode>& GetModes() const { return _modes; }
    int GetControlPointCount() const { return int(_points.size()); }
    int GetCurveCount() const { return (GetControlPointCount() - 1) / 3; }

    // Points and directions on the line. t is 0 at the beginning of the line and 1 at its end.
    Vec2 GetPoint(float t) const;
    Vec2 GetVelocity(float t) const;
    Vec2 GetDirection(float t) const { return GetVelocity(t).GetNormalized(); }
    /// Returns the direction at a right angle to the line, to the left of it.
    Vec2 GetNormale(float t) const { return GetDirection(t).GetPerpendicular(); }

    /// Returns the length of the line, added up in steps of t. Smaller steps give a more exact result.
    float GetLength(float step) const;

    // Editing, which only tests do. A point on the line moves its two neighbours with it. If a neighbour is
    // moved, the mode says what the other neighbour does.
    Vec2 GetControlPoint(int index) const { return _points[std::size_t(index)]; }
    void SetControlPoint(int index, Vec2 point);
    BezierControlPointMode GetControlPointMode(int index) const;
    void SetControlPointMode(int index, BezierControlPointMode mode);

    /// Whether the line ends where it begins.
    bool IsLoop() const { return _loop; }
    void SetLoop(bool isLoop);

    void Reset();
    void AddCurve(float offset, int pointIndex, bool toLeft);
    void RemoveCurve();
    void MakeHorizontal();
    void MakeVertical();

private:
    void EnforceMode(int index);
    int Wrap(int index) const;

    /// A position on the line: the four points of a curve, and the share of the way along the curve.
    struct Place {
        const Vec2* points;
        float share;
    };
    Place Find(float t) const;

    std::vector<Vec2> _points;
    std::vector<BezierControlPointMode> _modes;  ///< One for each point through which the line goes.
    bool _loop = false;
};

}
