#include "battle/MatchRandom.h"

#include <cstdint>
#include <limits>

namespace GameFlow {

namespace {

constexpr int Modulus = std::numeric_limits<int>::max();

}

MatchRandom::MatchRandom(int seed) {
    auto state = std::uint32_t(seed);
    for (int& number : _numbers) {
        state = state * 1664525 + 1013904223;
        number = int(state % Modulus);
    }
    // Skips the first numbers, which are similar for neighbouring seeds.
    for (int i = 0; i < 10 * Size; ++i)
        Draw();
}

// Returns the next number of Knuth's subtractive method: the number of 55 draws ago minus that of 24 draws
// ago.
int MatchRandom::Draw() {
    int& number = _numbers[std::size_t(_next)];
    number -= _numbers[std::size_t((_next + Size - 24) % Size)];
    if (number < 0)
        number += Modulus;
    _next = (_next + 1) % Size;
    return number;
}

int MatchRandom::Next(int min, int max) {
    const double share = NextDouble();
    return max > min ? int(min + share * (double(max) - min)) : min;
}

double MatchRandom::NextDouble() {
    return Draw() * (1.0 / Modulus);
}

}
