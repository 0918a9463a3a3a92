#pragma once

#include <cstdint>

namespace engine {

/// The engine's random source, for everything that need not be the same on all phones. What decides a match
/// draws from the match's own source.
class Random {
public:
    /// From min up to but not including max; min if there is nothing between them.
    static int Range(int min, int max);

    /// From min to max, both included.
    static float Range(float min, float max);

    /// From 0 to 1.
    static float Value() { return Range(0.0f, 1.0f); }

    /// Tests and replays begin with the same seed.
    static void Seed(std::uint64_t seed);
};

}
