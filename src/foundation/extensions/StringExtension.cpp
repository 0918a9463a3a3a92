#include "foundation/extensions/StringExtension.h"

#include <charconv>

namespace GameFlow {

namespace {

bool IsCapital(char letter) {
    return letter >= 'A' && letter <= 'Z';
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

int StringExtension::ParseInt(std::string_view text, int defaultValue) {
    int number = 0;
    const char* const textEnd = text.data() + text.size();
    const auto [end, error] = std::from_chars(text.data(), textEnd, number);
    return error == std::errc() && end == textEnd ? number : defaultValue;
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
