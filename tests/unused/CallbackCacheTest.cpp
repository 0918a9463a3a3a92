/*
 * Checks that callbacks stored under a key run once and are then forgotten, unless one of them
 * throws.
 */
#include "unused/helpers/CallbackCache.h"

#include <gtest/gtest.h>
#include <stdexcept>

namespace GameFlow {

// Separate counters show which method ran, and a method called twice with 10 cups would leave 20.
struct Guest {
    void Drink(const int& cups) { drunk += cups; }
    void Spill(const int& cups) { spilt += cups; }
    int drunk = 0;
    int spilt = 0;
};

TEST(CallbackCache, CallsEachMethodOfEachObjectOnce) {
    CallbackCache<int> cache;
    Guest first;
    Guest second;
    EXPECT_FALSE(cache.Call("tea", 10));
    cache.AddCallback("tea", {&first, &Guest::Drink});
    // The same object with the same method counts as a duplicate; another method or another object
    // does not.
    cache.AddCallback("tea", {&first, &Guest::Drink});
    cache.AddCallback("tea", {&first, &Guest::Spill});
    cache.AddCallback("tea", {&second, &Guest::Drink});
    EXPECT_TRUE(cache.Call("tea", 10));
    EXPECT_EQ(first.drunk, 10);
    EXPECT_EQ(first.spilt, 10);
    EXPECT_EQ(second.drunk, 10);
    EXPECT_FALSE(cache.Call("tea", 10));
}

TEST(CallbackCache, AfterAnExceptionAllCallbacksStay) {
    CallbackCache<int> cache;
    int answers = 0;
    bool isCold = true;
    cache.AddCallback(
        "tea", [&](int) { ++answers; });
    cache.AddCallback("tea", [&](int) {
        if (isCold)
            throw std::runtime_error("cold");
    });
    EXPECT_THROW(cache.Call("tea", 1), std::runtime_error);
    isCold = false;
    EXPECT_TRUE(cache.Call("tea", 1));
    // The first callback ran in the failed call and again in the repeated one, so callbacks must
    // bear being run twice.
    EXPECT_EQ(answers, 2);

    // The successful call emptied the key, so this callback is alone there. Adding to the cache
    // during a call throws, and the key still keeps its callback.
    cache.AddCallback("tea", [&](int) { cache.AddCallback("tea", [](int) {}); });
    EXPECT_THROW(cache.Call("tea", 1), std::logic_error);
    EXPECT_TRUE(cache.DoesCallersExist("tea"));
}

}
