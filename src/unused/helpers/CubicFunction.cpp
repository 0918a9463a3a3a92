/*
 * Divides the equation by a, which must not be 0, and removes the square term by moving x by b /
 * 3. The sign of rest then decides between three solutions and the other cases.
 */
#include "unused/helpers/CubicFunction.h"

#include <cmath>
#include <numbers>

namespace GameFlow {

// Cardano's formula, or trigonometric functions if there are three solutions.
std::vector<float> CubicFunction::Solutions(float a, float b, float c, float d) {
    b /= a;
    c /= a;
    d /= a;
    const float shift = b / 3;
    const float q = (b * b - 3 * c) / 9;
    const float r = (2 * b * b * b - 9 * b * c + 27 * d) / 54;
    const float rest = r * r - q * q * q;
    // Here q³ is above r², so q is positive and the argument of acos lies between -1 and 1.
    if (rest < 0) {
        constexpr float Third = 2 * std::numbers::pi_v<float> / 3;
        const float angle = std::acos(r / std::sqrt(q * q * q)) / 3;
        const float size = -2 * std::sqrt(q);
        return {size * std::cos(angle) - shift, size * std::cos(angle + Third) - shift,
                size * std::cos(angle - Third) - shift};
    }
    const float root = std::pow(std::abs(r) + std::sqrt(rest), 1 / 3.0f);
    // The sign is opposite to r, so that both parts of the sum under the root add up instead of
    // cancelling out.
    const float first = r < 0 ? root : -root;
    const float second = first == 0 ? 0 : q / first;
    std::vector<float> solutions = {first + second - shift};
    if (first > 0 && first == second)
        solutions.push_back(-first - shift);
    return solutions;
}

}
