#pragma once

#include "engine/core/Vec2.h"

namespace GameFlow {

using engine::Vec2;

/// A Bezier curve from its first to its last point. The points between these pull the curve towards them.
class Bezier {
public:
    static Vec2 GetPoint(Vec2 p0, Vec2 p1, Vec2 p2, float t);
    static Vec2 GetPoint(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t);

    /// Returns the velocity along the curve at t, which goes from 0 to 1.
    static Vec2 GetFirstDerivative(Vec2 p0, Vec2 p1, Vec2 p2, Vec2 p3, float t);
};

}
