#pragma once

#include <cmath>

namespace GameFlow {

class NumericExtension {
public:
    /// Like std::clamp, but if min is above max, values below min become min, and all others max.
    template<typename T>
    static T Clamp(T value, T min, T max) {
        if (value < min)
            return min;
        return value <= max ? value : max;
    }

    /// Cuts a number after some decimal places: Cut(1.239f, 2) is 1.23.
    static float Cut(float value, int tail) {
        const float power = std::pow(10.0f, float(tail));
        return std::trunc(value * power) / power;
    }

    static bool IsEven(int value) { return (value & 1) == 0; }
    static bool IsOdd(int value) { return !IsEven(value); }
};

}
