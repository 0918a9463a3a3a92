#include "engine/core/Random.h"

#include <gtest/gtest.h>

#include <cstdio>
#include <cstdlib>
#include <random>

namespace {

/// Seeds the random numbers before each test, and prints the option that gives the same numbers again.
class SeedListener : public testing::EmptyTestEventListener {
    void OnTestIterationStart(const testing::UnitTest&, int iteration) override {
        _seed = GTEST_FLAG_GET(random_seed) + iteration;
        std::printf("Random numbers: --gtest_random_seed=%d\n", _seed);
    }
    void OnTestStart(const testing::TestInfo&) override { engine::Random::Seed(std::uint64_t(_seed)); }

    int _seed = 0;
};

}

int main(int argc, char** argv) {
    constexpr int Skipped = 77;  // The exit code by which CTest sees that tests were skipped.
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    setenv("SDL_NO_SIGNAL_HANDLERS", "1", 1);  // Otherwise SDL would keep Ctrl+C from ending the program.
    setenv("LANG", "en_US.UTF-8", 1);          // Starts the game in English.
    testing::InitGoogleTest(&argc, argv);
    if (GTEST_FLAG_GET(random_seed) == 0)
        GTEST_FLAG_SET(random_seed, int(std::random_device()() % 99999) + 1);
    testing::UnitTest& tests = *testing::UnitTest::GetInstance();
    tests.listeners().Append(new SeedListener);
    const int result = RUN_ALL_TESTS();
    return result == 0 && tests.skipped_test_count() > 0 ? Skipped : result;
}
