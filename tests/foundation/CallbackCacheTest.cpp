/*
 * Checks a cache that collects callbacks under a key and calls them together when the answer
 * arrives. Callers are told apart by the address of their owner, and they are forgotten once all
 * have been answered.
 */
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
    // The first owner was added twice but is answered once, and the order is that of adding.
    EXPECT_EQ(answers, (std::vector{10, 20}));
    EXPECT_FALSE(cache.Call("tea", 10));
}

TEST(CallbackCache, AfterAnErrorAllWaitForTheNextAnswer) {
    CallbackCache<int> cache;
    int answers = 0;
    bool isCold = true;
    cache.AddCallback(
        "tea", &answers, [&](int) { ++answers; });
    cache.AddCallback("tea", &isCold, [&](int) {
        if (isCold)
            throw std::runtime_error("cold");
    });
    EXPECT_THROW(cache.Call("tea", 1), std::runtime_error);
    isCold = false;
    EXPECT_TRUE(cache.Call("tea", 1));
    // One from the failed call and one from the repeated call: the error removed nobody, not even
    // the caller already answered.
    EXPECT_EQ(answers, 2);

    // Adding a callback to a key while that key is being answered is an error.
    cache.AddCallback("tea", &answers, [&](int) { cache.AddCallback("tea", &isCold, [](int) {}); });
    EXPECT_THROW(cache.Call("tea", 1), std::logic_error);
    EXPECT_TRUE(cache.DoesCallersExist("tea"));
}

}
