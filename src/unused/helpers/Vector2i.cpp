/*
 * Defines the constant vectors and reads a vector from text, by cutting off one part after another
 * at the spaces.
 */
#include "unused/helpers/Vector2i.h"

#include "foundation/extensions/StringExtension.h"

#include <vector>

namespace GameFlow {

const Vector2i Vector2i::zero = {0, 0};
const Vector2i Vector2i::one = {1, 1};
const Vector2i Vector2i::left = {-1, 0};
const Vector2i Vector2i::right = {1, 0};
const Vector2i Vector2i::up = {0, 1};
const Vector2i Vector2i::down = {0, -1};

Vector2i Vector2i::Parse(std::string_view text) {
    std::vector<int> numbers;
    // Skips all leading spaces, so several in a row separate only once: "3  -4" has two parts. The
    // last part reaches to the end of the text.
    for (std::size_t start; (start = text.find_first_not_of(' ')) != std::string_view::npos;) {
        text.remove_prefix(start);
        const std::string_view part = text.substr(0, text.find(' '));
        numbers.push_back(StringExtension::ParseInt(part, 0));
        text.remove_prefix(part.size());
    }
    return numbers.size() == 2 ? Vector2i{numbers[0], numbers[1]} : zero;
}

}
