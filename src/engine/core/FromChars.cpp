#include "engine/core/FromChars.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <string>
#include <string_view>

namespace engine {

namespace {

bool IsLetter(char letter, char small) {
    return (letter | 32) == small;
}

// Nothing in the game sets a locale, so strtod expects a decimal point in all countries.
template<typename Number>
std::from_chars_result Read(Number (*convert)(const char*, char**), const char* begin, const char* end,
                            Number& number) {
    // Ends at an x, because strtod would also read 0x1F.
    const std::string text(begin,
                           std::find_if(begin, end, [](char letter) { return IsLetter(letter, 'x'); }));
    char* stop = nullptr;
    const Number found = convert(text.c_str(), &stop);
    const char* const next = begin + (stop - text.c_str());
    constexpr std::string_view Skipped = " \t\n\v\f\r+";  // By strtod, but not by std::from_chars.
    if (next == begin || Skipped.find(*begin) != std::string_view::npos)
        return {begin, std::errc::invalid_argument};
    const bool isWord = std::any_of(begin, next, [](char letter) { return IsLetter(letter, 'n'); });
    if (std::isinf(found) && !isWord)
        return {next, std::errc::result_out_of_range};
    number = found;
    return {next, std::errc()};
}

}

std::from_chars_result ReadFraction(const char* begin, const char* end, float& number) {
    return Read(std::strtof, begin, end, number);
}

std::from_chars_result ReadFraction(const char* begin, const char* end, double& number) {
    return Read(std::strtod, begin, end, number);
}

}
