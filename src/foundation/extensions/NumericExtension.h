#pragma once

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
};

}
