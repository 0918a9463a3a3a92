#include "engine/core/FromChars.h"

#include <gtest/gtest.h>

#include <string_view>

namespace engine {

namespace {

template<typename Number>
using Reader = std::from_chars_result (*)(const char*, const char*, Number&);

struct Case {
    std::string_view text;
    double number;
    std::size_t length;  // How much of the text belongs to the number.
    std::errc error = {};
};

// The number is -1 if it must stay as it was.
constexpr Case Cases[] = {
    {"0.1", 0.1, 3},
    {"-2.5e3deg", -2500, 6},
    {"7%", 7, 1},
    {"1,5", 1, 1},
    {"0x1F", 0, 1},
    {"16777217.4", 16777217.4, 10},
    {"1e999", -1, 5, std::errc::result_out_of_range},
    {"+1", -1, 0, std::errc::invalid_argument},
    {" 1", -1, 0, std::errc::invalid_argument},
    {"x", -1, 0, std::errc::invalid_argument},
    {"", -1, 0, std::errc::invalid_argument},
};

}

// Phones read numbers with ReadFraction, and PCs with std::from_chars.
TEST(FromChars, AllDevicesReadTheSameNumbers) {
    for (const Case& each : Cases)
        for (const auto read : {Reader<double>(FromChars), Reader<double>(ReadFraction)}) {
            double number = -1;
            const auto [end, error] = read(each.text.data(), each.text.data() + each.text.size(), number);
            EXPECT_EQ(number, each.number) << each.text;
            EXPECT_EQ(end - each.text.data(), each.length) << each.text;
            EXPECT_EQ(error, each.error) << each.text;
        }
}

TEST(FromChars, AFloatIsRoundedOnce) {
    // As a double, this number would be rounded to 1 + 2^-24, and from there to 1.
    constexpr std::string_view Text = "1.000000059604644775390626";
    for (const auto read : {Reader<float>(FromChars), Reader<float>(ReadFraction)}) {
        float number = 0;
        read(Text.data(), Text.data() + Text.size(), number);
        EXPECT_EQ(number, 1.00000012f);
    }
}

}
