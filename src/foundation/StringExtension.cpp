/*
 * Rewrites the case of text; only the ASCII letters A to Z count as capitals.
 */
#include "foundation/StringExtension.h"

namespace GameFlow {

namespace {

bool IsCapital(char letter) {
    return letter >= 'A' && letter <= 'Z';
}

}

std::string StringExtension::PascalToSnakeCase(std::string_view text) {
    std::string result;
    for (const char letter : text) {
        // No underscore comes before the first letter: MoveTank becomes move_tank, and HTTP
        // becomes h_t_t_p.
        if (!result.empty() && (IsCapital(letter) || letter == ' '))
            result += '_';
        result += letter;
    }
    return ToLower(result);
}

std::string StringExtension::ToLower(std::string_view text) {
    std::string result(text);
    for (char& letter : result)
        if (IsCapital(letter))
            letter += 'a' - 'A';
    return result;
}

}
