/*
 * Deals 70 texts from seven keys and checks that they come in shuffled rounds without a direct
 * repetition.
 */
#include "ui/result/NextShuffledText.h"

#include "foundation/GameFlow.h"
#include "tests/GameTest.h"

#include <set>

namespace GameFlow {
namespace {

class NextShuffledTextTest : public GameTest {};

TEST_F(NextShuffledTextTest, AllKeysComeInRandomOrderAndNoneTwiceInARow) {
    const std::vector<std::string> keys = {"tea", "milk", "sugar", "lemon", "honey", "biscuit", "cake"};
    std::vector<std::string> dealt;
    for (int i = 0; i < 70; ++i) {
        dealt.push_back(NextShuffledText(keys));
        EXPECT_TRUE(i == 0 || dealt[std::size_t(i)] != dealt[std::size_t(i - 1)])
            << "the same key came twice in a row";
    }
    EXPECT_EQ(std::set(dealt.begin(), dealt.begin() + 7).size(), 7u);
    std::set<std::vector<std::string>> orders;
    // The first round has all 7 keys, the later ones 6. The other 63 texts make 10 full rounds,
    // and the 3 left over aren't compared as a round.
    for (auto line = dealt.begin() + 7; line + 6 <= dealt.end(); line += 6) {
        orders.emplace(line, line + 6);
        EXPECT_EQ(std::set(line, line + 6).size(), 6u)
            << "a round has all keys except the last one of the previous round";
    }
    EXPECT_GT(orders.size(), 5u);
}

}
}
