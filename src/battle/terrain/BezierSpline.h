#pragma once

#include "battle/terrain/BezierControlPointMode.h"
#include "engine/core/Vec2.h"

#include <span>
#include <vector>

namespace GameFlow {

using engine::Vec2;

/// A smooth line from the first to the last of its points. It goes through every third one; those in between
/// pull it to their side.
class BezierSpline {
public:
    void SetPoints(std::span<const Vec2> points, std::vector<BezierControlPointMode> modes = {});

    /// Takes the points from one index up to another.
    void SetPointsInRange(std::span<const Vec2> newPoints, int startRange, int length);

    const std::vector<Vec2>& GetPoints() const { return _points; }
    const std::vector<BezierControlPointMode>& GetModes() const { return _modes; }
    int GetControlPointCount() const { return int(_points.size()); }
    int GetCurveCount() const { return (GetControlPointCount() - 1) / 3; }

    // At the beginning t is 0, at the end 1.
    Vec2 GetPoint(float t) const;
    Vec2 GetVelocity(float t) const;
    Vec2 GetDirection(float t) const { return GetVelocity(t).GetNormalized(); }
    Vec2 GetNormale(float t) const {
        return GetDirection(t).GetPerpendicular();
    }  ///< To the left of the line.

    /// Measured in steps of t: the smaller they are the better.
    float GetLength(float step) const;

    // For those who draw a line. A point that it goes through takes its neighbours along, and their modes
    // say what the one does when the other is moved.
    Vec2 GetControlPoint(int index) const { return _points[std::size_t(index)]; }
    void SetControlPoint(int index, Vec2 point);
    BezierControlPointMode GetControlPointMode(int index) const;
    void SetControlPointMode(int index, BezierControlPointMode mode);

    /// The line ends where it begins.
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

    /// Four points and how far it is from the first to the last of them.
    struct Place {
        const Vec2* points;
        float share;
    };
    Place Find(float t) const;

    std::vector<Vec2> _points;
    std::vector<BezierControlPointMode> _modes;  // Of every third point.
    bool _loop = false;
};

}
