#pragma once

#include <cmath>

namespace GameFlow {

/// How the game rounds damage and the like: 2.5 and 1.5 are both 2.
inline int RoundHalfToEven(double value) {
    return int(std::nearbyint(value));
}

}
