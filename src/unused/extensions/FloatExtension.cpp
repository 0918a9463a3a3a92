/*
 * Shortens a number by dividing it by 1000 while it is above that, then adds letters for the
 * divisions.
 */
#include "unused/extensions/FloatExtension.h"

#include <cmath>
#include <cstdio>

namespace GameFlow {

std::string FloatExtension::GetShortNumberValue(float value) {
    int thousands = 0;
    // Exactly 1000 isn't divided and stays "1000".
    for (; value > 1000; value /= 1000)
        ++thousands;
    if (thousands == 0)
        return std::to_string(int(std::floor(value)));
    char number[16];
    std::snprintf(number, sizeof number, value > 99 ? "%.0f" : "%.1f", double(value));
    // 1500000 is divided twice to 1.5, and two divisions make one M: "1.5M".
    const bool isMillions = thousands % 2 == 0;
    return number + std::string(std::size_t(isMillions ? thousands / 2 : thousands), isMillions ? 'M' : 'K');
}

}
