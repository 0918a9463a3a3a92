#pragma once

#include <vector>

namespace GameFlow {

class CubicFunction {
public:
    /// The real solutions of ax³ + bx² + cx + d = 0: one or three. If two are equal, they may be missing.
    static std::vector<float> Solutions(float a, float b, float c, float d);
};

}
