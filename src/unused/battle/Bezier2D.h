#pragma once

#include "engine/core/Vec2.h"

#include <vector>

namespace GameFlow {

using engine::Vec2;

/// One curve from the first to the last of any number of points. All others pull it to their side.
class Bezier2D {
public:
    explicit Bezier2D(std::vector<Vec2> points) : _pointList(std::move(points)) {}

    void AddPoint(Vec2 point) { _pointList.push_back(point); }

    /// At the beginning t is 0, at the end 1.
    Vec2 Evaluate(float t) const;

private:
    std::vector<Vec2> _pointList;
};

}
