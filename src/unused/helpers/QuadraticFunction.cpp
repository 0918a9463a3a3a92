#include "unused/helpers/QuadraticFunction.h"

#include "unused/helpers/CubicFunction.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

// Ferrari's method: a solution of a cubic equation splits the equation into two quadratic ones.
std::vector<float> QuadraticFunction::Solutions(float, float b, float c, float d, float e) {
    const float q = b * b * b / 8 - b * c / 2 + d;
    if (q == 0) {
        const float square = c - 3 * b * b / 8;
        const float rest = e - 3 * b * b * b * b / 256 + b * b * c / 16 - b * d / 4;
        const float s = std::sqrt(square * square - 4 * rest);
        const float first = std::sqrt((s - square) / 2);
        const float second = std::sqrt((-square - s) / 2);
        return {first - b / 4, -first - b / 4, second - b / 4, -second - b / 4};
    }
    // With the largest solution, no square root below has a negative argument if there are real solutions.
    const float y =
        std::ranges::max(CubicFunction::Solutions(1, -c, b * d - 4 * e, -(d * d + (b * b - 4 * c) * e)));
    const float r = std::sqrt(b * b / 4 - c + y);
    const float k = b * b / 2 - c - y;
    const float left = std::sqrt(k - 2 * q / r);
    const float right = std::sqrt(k + 2 * q / r);
    return {(-b / 2 + r + left) / 2, (-b / 2 + r - left) / 2, (-b / 2 - r + right) / 2,
            (-b / 2 - r - right) / 2};
}

}
