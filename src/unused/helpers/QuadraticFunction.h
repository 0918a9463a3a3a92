#pragma once

#include <vector>

namespace GameFlow {

class QuadraticFunction {
public:
    /// Despite its name, solves equations of the fourth degree: x⁴ + bx³ + cx² + dx + e = 0. Returns four
    /// solutions. Those that aren't real are NaN. Ignores a.
    static std::vector<float> Solutions(float a, float b, float c, float d, float e);
};

}
