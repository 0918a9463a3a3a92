#pragma once

#include <vector>

namespace GameFlow {

class QuadraticFunction {
public:
    /// The four solutions of x⁴ + bx³ + cx² + dx + e = 0. Those that aren't real are NaN. Ignores a.
    static std::vector<float> Solutions(float a, float b, float c, float d, float e);
};

}
