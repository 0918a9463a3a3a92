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

    /// Replaces the control points by those of newPoints from index startRange up to, but not including,
    /// index length.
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

    // Functions for editors of the line. If a point on the line is moved, its two neighbours move with it. If
    // a neighbour is moved, the mode says what the other neighbour does.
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

    /// A position on one curve of the line: the curve's four points, and the share of the way from the first
    /// to the last.
    struct Place {
        const Vec2* points;
        float share;
    };
    Place Find(float t) const;

    std::vector<Vec2> _points;
    /// For each point through which the line goes: how the control point on one side of it moves if an editor
    /// moves the control point on the other side.
    std::vector<BezierControlPointMode> _modes;
    bool _loop = false;
};

}
