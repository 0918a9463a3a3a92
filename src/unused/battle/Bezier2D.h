#pragma once

#include "engine/core/Vec2.h"

#include <vector>

namespace GameFlow {

using engine::Vec2;

/// A Bézier curve through the first and the last of its points. The other points bend it.
class Bezier2D {
public:
    explicit Bezier2D(std::vector<Vec2> points) : _pointList(std::move(points)) {}

    void AddPoint(Vec2 point) { _pointList.push_back(point); }

    /// Returns a point of the curve: 0 is its beginning, 1 its end.
    Vec2 Evaluate(float t) const;

private:
    std::vector<Vec2> _pointList;
};

}
