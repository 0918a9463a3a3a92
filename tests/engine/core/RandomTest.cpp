/*
 * Checks that seeded integer draws leave out their upper limit and that seeding again repeats a
 * float draw.
 */
#include "engine/core/Random.h"

#include <gtest/gtest.h>

#include <set>

namespace engine {

TEST(Random, RangeReturnsEveryNumberExceptTheUpperLimit) {
    Random::Seed(1);
    std::set<int> drawn;
    for (int i = 0; i < 200; ++i)
        drawn.insert(Random::Range(-2, 2));
    EXPECT_EQ(drawn, (std::set{-2, -1, 0, 1}));
    // An empty interval is allowed and gives its lower limit.
    EXPECT_EQ(Random::Range(5, 5), 5);
}

TEST(Random, TheSameSeedGivesTheSameNumbers) {
    Random::Seed(7);
    const float first = Random::Range(1.0f, 3.0f);
    Random::Seed(7);
    EXPECT_EQ(Random::Range(1.0f, 3.0f), first);
    EXPECT_TRUE(first >= 1 && first <= 3);
}

}
