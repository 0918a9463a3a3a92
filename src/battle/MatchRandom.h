#pragma once

#include <array>

namespace GameFlow {

/// The random source of a match: what decides a match is drawn here. From the same seed come the same numbers
/// on every device and in every version of the game, so that two players see the same shot.
class MatchRandom {
public:
    explicit MatchRandom(int seed);

    /// From 0 up to but not including max; 0 if there is nothing between them. Always one draw.
    int Next(int max) { return Next(0, max); }
    int Next(int min, int max);

    /// From 0 up to but not including 1.
    double NextDouble();

private:
    int Draw();

    static constexpr int Size = 55;
    std::array<int, Size> _numbers;
    int _next = 0;
};

}
