#pragma once

#include "engine/core/Vec2.h"

namespace GameFlow {

using engine::Vec2;

/// A curve from its first to its last point. Those between pull it to their side.
class Bezier {
public:
    static Vec2 GetPoint(Vec2 p0, Vec2 p1, Vec2 p2, float t);
    static Vec2 GetPoint(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t);

    /// Where it leads there, and how fast.
    static Vec2 GetFirstDerivative(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t);
};

}
