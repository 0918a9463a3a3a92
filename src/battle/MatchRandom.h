#pragma once

#include <array>

namespace GameFlow {

/// The random numbers for everything that decides a match. The same seed gives the same numbers on every
/// device and in every version of the game, so that both players of an online match see the same shots.
class MatchRandom {
public:
    explicit MatchRandom(int seed);

    /// Returns a number from min (or 0) to max - 1, or min if max isn't larger. Each call draws one number.
    int Next(int max) { return Next(0, max); }
    int Next(int min, int max);

    double NextDouble();  ///< From 0 up to, but not including, 1.

private:
    int Draw();

    static constexpr int Size = 55;
    std::array<int, Size> _numbers;
    int _next = 0;
};

}
