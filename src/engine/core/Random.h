#pragma once

#include <cstdint>

namespace engine {

/// Random numbers for what may differ between devices. What decides a match uses MatchRandom.
class Random {
public:
    /// Returns a number from min up to but not including max. Returns min if max isn't larger.
    static int Range(int min, int max);

    static float Range(float min, float max);  ///< Includes both min and max.

    static float Value() { return Range(0.0f, 1.0f); }

    /// Restarts the random numbers, for tests and replays. After the same seed come the same numbers.
    static void Seed(std::uint64_t seed);
};

}
