#pragma once

#include <vector>

namespace GameFlow {

class QuadraticFunction {
public:
    /// The four roots of x⁴ + bx³ + cx² + dx + e. Those that are no real numbers are not-a-number. The first
    /// factor is always 1, whatever is given.
    static std::vector<float> Solutions(float a, float b, float c, float d, float e);
};

}
