#pragma once

#include <vector>

namespace GameFlow {

class QuadraticFunction {
public:
    /// Returns the four solutions of x⁴ + bx³ + cx² + dx + e = 0. Solutions that aren't real numbers are NaN.
    /// The first parameter is ignored.
    static std::vector<float> Solutions(float a, float b, float c, float d, float e);
};

}
