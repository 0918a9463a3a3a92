#include "foundation/CallbackCache.h"

#include <gtest/gtest.h>
#include <stdexcept>

namespace GameFlow {

TEST(CallbackCache, AnswersEachOwnerOnce) {
    CallbackCache<int> cache;
    std::vector<int> answers;
    const int first = 1;
    const int second = 2;
    const auto add = [&](const int& owner) {
        cache.AddCallback("tea", &owner, [&](int answer) { answers.push_back(owner * answer); });
    };
    EXPECT_FALSE(cache.Call("tea", 10));
    add(first);
    add(first);
    add(second);
    EXPECT_TRUE(cache.Call("tea", 10));
    EXPECT_EQ(answers, (std::vector{10, 20}));
    EXPECT_FALSE(cache.Call("tea", 10));
}

TEST(CallbackCache, WhoAsksAgainOrComesAfterAnErrorWaitsForTheNextAnswer) {
    CallbackCache<int> cache;
    int answers = 0;
    const auto ask = [&](const void* owner) { cache.AddCallback("tea", owner, [&](int) { ++answers; }); };
    cache.AddCallback("tea", &cache, [&](int) {
        ask(&cache);
        throw std::runtime_error("cold");
    });
    ask(&answers);
    EXPECT_THROW(cache.Call("tea", 1), std::runtime_error);
    EXPECT_EQ(answers, 0);
    EXPECT_TRUE(cache.Call("tea", 1));
    EXPECT_EQ(answers, 2);
    EXPECT_FALSE(cache.DoesCallersExist("tea"));
}

}
