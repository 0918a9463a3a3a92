/*
 * Checks conversions of names, numbers and texts, mostly with tables of input and expected output.
 * Wrong input is part of the tables: it leads to a fallback value or leaves the text as it is, not
 * to an exception.
 */
#include "foundation/extensions/StringExtension.h"

#include <gtest/gtest.h>
#include <map>

namespace GameFlow {

TEST(StringExtension, ConvertsPascalCaseToSnakeCase) {
    // Each capital after the first letter begins a new part, so "AI" is torn into "a_i". Digits
    // don't begin one.
    const std::map<std::string, std::string> names = {
        {"WeaponType", "weapon_type"}, {"T34", "t34"}, {"OneVsOneLevel", "one_vs_one_level"},
        {"VsAILevel", "vs_a_i_level"}, {"A", "a"},     {"", ""}};
    for (const auto& [name, expected] : names)
        EXPECT_EQ(StringExtension::PascalToSnakeCase(name), expected);
}

TEST(StringExtension, ReadsWholeNumbersOnly) {
    // Blanks and line ends around a number are ignored, and one sign is allowed. Anything else,
    // including a number too large for an int, gives the fallback 5.
    const std::map<std::string, int> numbers = {{"42", 42},   {"-7", -7}, {" +3 ", 3},
                                                {"12\r", 12}, {"", 5},    {"4x", 5},
                                                {"+-4", 5},   {" ", 5},   {"99999999999", 5}};
    for (const auto& [text, number] : numbers)
        EXPECT_EQ(StringExtension::ParseInt(text, 5), number) << text;
    EXPECT_EQ(StringExtension::ParseFloat("1.5\n", 0), 1.5f);
    // A negative number isn't wrapped around to 65535 but gives the fallback.
    EXPECT_EQ(StringExtension::ParseUShort("-1", 7), 7);
}

TEST(StringExtension, ShortensLargeNumbers) {
    // Decimals are cut, not rounded, and a zero is left out: 1050 is 1.05k and becomes "1k".
    // Larger values such as 123456 lose the decimal altogether. M is the largest unit, so billions
    // are written as thousands of M.
    const std::map<std::string, std::string> forms = {{"999", "999"},
                                                      {"1000", "1k"},
                                                      {"1050", "1k"},
                                                      {"1234", "1.2k"},
                                                      {"-2500", "-2.5k"},
                                                      {"12000", "12k"},
                                                      {"123456", "123k"},
                                                      {"1234567", "1.2M"},
                                                      {"12045678", "12M"},
                                                      {"12345678901", "12345M"},
                                                      {"from 1500 to 20000!", "from 1.5k to 20k!"},
                                                      {"", ""}};
    for (const auto& [text, form] : forms)
        EXPECT_EQ(StringExtension::GetShortNumberForm(text), form) << text;
}

TEST(StringExtension, ReplacesPlaceholders) {
    EXPECT_EQ(StringExtension::Format("{1} beats {0}, {1}!", {"tea", "cake"}), "cake beats tea, cake!");
    // A placeholder with no matching value or without a number becomes empty, while a brace that
    // is never closed stays.
    EXPECT_EQ(StringExtension::Format("{2} and {x} {", {"tea"}), " and  {");
}

TEST(StringExtension, RemovesAndFindsLetters) {
    // The line break is kept although it is a control character too.
    EXPECT_EQ(StringExtension::RemoveCharsControl("a\tb\nc\x01"), "ab\nc");
    EXPECT_EQ(StringExtension::RemoveCharsNewline("a\nb"), "ab");
    EXPECT_EQ(StringExtension::ReplaceLastOccurrence("tea for tea", "tea", "two"), "tea for two");
    EXPECT_EQ(StringExtension::ReplaceLastOccurrence("tea", "milk", "two"), "tea");
    const auto isBlank = [](char letter) { return letter == ' '; };
    EXPECT_EQ(StringExtension::IndexOf("a b c", isBlank), 1);
    EXPECT_EQ(StringExtension::LastIndexOf("a b c", isBlank), 3);
    // -1 says that no letter fits.
    EXPECT_EQ(StringExtension::LastIndexOf("abc", isBlank), -1);
}

TEST(StringExtension, BeginsEachWordWithACapital) {
    // The rest of each word becomes lowercase. A hyphen begins a new word but an apostrophe
    // doesn't, and letters outside ASCII are converted too.
    EXPECT_EQ(StringExtension::ToTitleCase("mister BOOM's über-tank"), "Mister Boom's Über-Tank");
}

TEST(StringExtension, ShortensTextsWithoutCuttingALetter) {
    // The length counts letters, not bytes: "ü" takes two bytes in UTF-8, so the result has 7
    // bytes.
    EXPECT_EQ(StringExtension::Shorten("Tee für zwei", 6), "Tee fü");
    EXPECT_EQ(StringExtension::Shorten("Tee", 3), "Tee");
    EXPECT_EQ(StringExtension::Shorten("Tee", 0), "");
}

}
