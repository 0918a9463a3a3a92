#include "foundation/HashUtilities.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(HashUtilities, DigestsTextsOfAnyLength) {
    EXPECT_EQ(HashUtilities::Sha1Hash("abc", "salt"), "99198dfc48e034c66356183f854eb322f607c1dd");
    EXPECT_EQ(HashUtilities::Sha1Hash("", ""), "da39a3ee5e6b4b0d3255bfef95601890afd80709");
    EXPECT_EQ(HashUtilities::Sha1Hash(std::string(1000000, 'a'), ""),
              "34aa973cd4c4daa4f61eeb2bdbad27316534016f");
}

}
