#include "engine/core/Random.h"

#include <chrono>

namespace engine {

namespace {

std::uint64_t state = std::chrono::steady_clock::now().time_since_epoch().count();

// Returns the next random number. Uses the SplitMix64 algorithm: short, quick, and the same on every device.
std::uint64_t Next() {
    std::uint64_t value = state += 0x9E3779B97F4A7C15u;
    value = (value ^ value >> 30) * 0xBF58476D1CE4E5B9u;
    value = (value ^ value >> 27) * 0x94D049BB133111EBu;
    return value ^ value >> 31;
}

}

int Random::Range(int min, int max) {
    if (max <= min)
        return min;
    const auto count = std::uint64_t(std::int64_t(max) - min);
    return int(min + std::int64_t((Next() >> 32) * count >> 32));
}

float Random::Range(float min, float max) {
    constexpr double Largest = (1 << 24) - 1;
    return float(min + (double(max) - min) * (double(Next() >> 40) / Largest));
}

void Random::Seed(std::uint64_t seed) {
    state = seed;
}

}
