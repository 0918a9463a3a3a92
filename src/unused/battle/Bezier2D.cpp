#include "unused/battle/Bezier2D.h"

namespace GameFlow {

// Replaces neighbouring points by a point between them, until only one is left.
Vec2 Bezier2D::Evaluate(float t) const {
    std::vector<Vec2> points = _pointList;
    for (std::size_t count = points.size(); count > 1; --count)
        for (std::size_t i = 0; i + 1 < count; ++i)
            points[i] += (points[i + 1] - points[i]) * t;
    return points.empty() ? Vec2() : points.front();
}

}
