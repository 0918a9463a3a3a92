#pragma once

#include <vector>

namespace GameFlow {

class CubicFunction {
public:
    /// The real roots of ax³ + bx² + cx + d: three, or one. A double root may be left out.
    static std::vector<float> Solutions(float a, float b, float c, float d);
};

}
