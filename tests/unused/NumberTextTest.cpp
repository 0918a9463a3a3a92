/*
 * Checks that large numbers are shortened with K and M, and that integers are rounded to tens.
 */
#include "unused/extensions/FloatExtension.h"
#include "unused/extensions/IntExtension.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(NumberTextTest, LongNumbersFitOnSmallLabels) {
    // A unit starts above its limit, so exactly 1000 stays "1000" and exactly a million is still
    // "1000K".
    const std::pair<float, const char*> texts[] = {{999, "999"},     {1000, "1000"},   {1500, "1.5K"},
                                                   {123456, "123K"}, {2.5e6f, "2.5M"}, {1e6f, "1000K"}};
    for (const auto& [value, text] : texts)
        EXPECT_EQ(FloatExtension::GetShortNumberValue(value), text);
    // Numbers below ten stay as they are, and a final five is rounded up.
    for (const auto& [value, rounded] : {std::pair(7, 7), std::pair(14, 10), std::pair(15, 20)})
        EXPECT_EQ(IntExtension::RoundInt(value), rounded);
}

}
