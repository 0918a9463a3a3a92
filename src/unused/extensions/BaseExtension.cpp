/*
 * Parses a dotted version strictly, throwing std::invalid_argument for anything but two to four
 * non-negative numbers.
 */
#include "unused/extensions/BaseExtension.h"

#include <charconv>
#include <stdexcept>
#include <string>

namespace GameFlow {

std::vector<int> BaseExtension::ToVersion(std::string_view text) {
    std::vector<int> numbers;
    const char* place = text.data();
    const char* const end = text.data() + text.size();
    // For "1.12", the first pass reads 1 and stops at the dot, which ++place skips; the second
    // reads 12 up to the end. After a trailing dot, as in "1.", from_chars finds no digits and
    // reports an error.
    for (bool isNext = true; isNext; ++place) {
        int& number = numbers.emplace_back();
        const auto [next, error] = std::from_chars(place, end, number);
        if (error != std::errc() || number < 0 || (next != end && *next != '.'))
            throw std::invalid_argument(std::string(text) + " isn't a version");
        place = next;
        isNext = next != end;
    }
    if (numbers.size() < 2 || numbers.size() > 4)
        throw std::invalid_argument(std::string(text) + " isn't a version");
    return numbers;
}

}
