#pragma once

#include <cmath>

namespace GameFlow {

class NumericExtension {
public:
    /// The value, or the limit that it has passed. Where the limits are the wrong way round, min wins below
    /// it.
    template<typename T>
    static T Clamp(T value, T min, T max) {
        if (value < min)
            return min;
        return value <= max ? value : max;
    }

    /// The number without all digits after the first ones behind the point.
    static float Cut(float value, int tail) {
        const float power = std::pow(10.0f, float(tail));
        return std::trunc(value * power) / power;
    }

    static bool IsEven(int value) { return (value & 1) == 0; }
    static bool IsOdd(int value) { return !IsEven(value); }
};

}
