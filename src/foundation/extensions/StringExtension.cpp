#include "foundation/extensions/StringExtension.h"

#include <algorithm>
#include <charconv>
#include <iterator>

namespace GameFlow {

namespace {

bool IsCapital(char letter) {
    return letter >= 'A' && letter <= 'Z';
}

template<typename Number>
Number Parse(std::string_view text, Number defaultValue) {
    Number number = 0;
    const char* const textEnd = text.data() + text.size();
    const auto [end, error] = std::from_chars(text.data(), textEnd, number);
    return error == std::errc() && end == textEnd ? number : defaultValue;
}

}

std::string StringExtension::PascalToSnakeCase(std::string_view text) {
    std::string result;
    for (const char letter : text) {
        if (!result.empty() && (IsCapital(letter) || letter == ' '))
            result += '_';
        result += letter;
    }
    return ToLower(result);
}

std::string StringExtension::FormatAmount(int amount) {
    std::string text = std::to_string(amount);
    const std::size_t firstDigit = amount < 0 ? 1 : 0;
    for (std::size_t place = text.size(); place > firstDigit + 3;)
        text.insert(place -= 3, ",");
    return text;
}

std::string StringExtension::FormatNumber(float number) {
    char text[64];
    return {text, std::to_chars(std::begin(text), std::end(text), number, std::chars_format::fixed).ptr};
}

int StringExtension::ParseInt(std::string_view text, int defaultValue) {
    return Parse(text, defaultValue);
}

float StringExtension::ParseFloat(std::string text, float defaultValue) {
    std::ranges::replace(text, ',', '.');
    return Parse(text, defaultValue);
}

// All bytes of a letter but its first begin with the bits 10.
std::string StringExtension::Shorten(std::string_view text, int letterCount) {
    const auto end =
        std::ranges::find_if(text, [&](char byte) { return (byte & 0xC0) != 0x80 && letterCount-- == 0; });
    return {text.begin(), end};
}

std::string StringExtension::RemoveCharsWhiteSpace(std::string text) {
    std::erase(text, ' ');
    return text;
}

std::string StringExtension::ToLower(std::string_view text) {
    std::string result(text);
    for (char& letter : result)
        if (IsCapital(letter))
            letter += 'a' - 'A';
    return result;
}

}
