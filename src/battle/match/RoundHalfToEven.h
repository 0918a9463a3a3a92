#pragma once

#include <cmath>

namespace GameFlow {

/// Rounds damage and the like. Halves become even: 1.5 and 2.5 are both rounded to 2.
inline int RoundHalfToEven(double value) {
    return int(std::nearbyint(value));
}

}
