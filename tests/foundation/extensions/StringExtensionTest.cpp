#include "foundation/extensions/StringExtension.h"

#include <gtest/gtest.h>
#include <map>

namespace GameFlow {

TEST(StringExtension, MakesTheNamesThatAreStoredAndReported) {
    const std::map<std::string, std::string> names = {
        {"WeaponType", "weapon_type"}, {"T34", "t34"}, {"OneVsOneLevel", "one_vs_one_level"},
        {"VsAILevel", "vs_a_i_level"}, {"A", "a"},     {"", ""}};
    for (const auto& [name, expected] : names)
        EXPECT_EQ(StringExtension::PascalToSnakeCase(name), expected);
}

TEST(StringExtension, ReadsWholeNumbersOnly) {
    const std::map<std::string, int> numbers = {
        {"42", 42}, {"-7", -7}, {"", 5}, {"4x", 5}, {"99999999999", 5}};
    for (const auto& [text, number] : numbers)
        EXPECT_EQ(StringExtension::ParseInt(text, 5), number) << text;
}

TEST(StringExtension, ShortensByLettersAndNotInTheMiddleOfOne) {
    EXPECT_EQ(StringExtension::Shorten("Tee für zwei", 6), "Tee fü");
    EXPECT_EQ(StringExtension::Shorten("Tee", 3), "Tee");
    EXPECT_EQ(StringExtension::Shorten("Tee", 0), "");
}

}
