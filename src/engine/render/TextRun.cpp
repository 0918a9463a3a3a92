#include "engine/render/TextRun.h"

#include "engine/render/Font.h"

#include <algorithm>
#include <memory>
#include <span>
#include <string_view>

namespace engine {

namespace {

// Left means from right to left.
enum class Direction { None, Left, Right, Number };

Direction GetDirection(hb_codepoint_t letter) {
    constexpr hb_codepoint_t RightToLeftMark = 0x200F;  // Invisible.
    if (letter == RightToLeftMark)
        return Direction::Left;
    hb_unicode_funcs_t* const letters = hb_unicode_funcs_get_default();
    if (hb_unicode_general_category(letters, letter) == HB_UNICODE_GENERAL_CATEGORY_DECIMAL_NUMBER)
        return Direction::Number;
    const hb_script_t script = hb_unicode_script(letters, letter);
    if (script == HB_SCRIPT_COMMON || script == HB_SCRIPT_INHERITED || script == HB_SCRIPT_UNKNOWN)
        return Direction::None;
    return hb_script_get_horizontal_direction(script) == HB_DIRECTION_RTL ? Direction::Left
                                                                          : Direction::Right;
}

// Whether a sign belongs to the number around it: "1,250.50" and "12:30" are one number each.
bool JoinsNumbers(std::span<const hb_glyph_info_t> letters, std::size_t i) {
    return std::string_view(".,:/").find(char(letters[i].codepoint)) != std::string_view::npos &&
           letters[i].codepoint < 128 && i > 0 && i + 1 < letters.size() &&
           GetDirection(letters[i - 1].codepoint) == Direction::Number &&
           GetDirection(letters[i + 1].codepoint) == Direction::Number;
}

// For each letter, see TextRun::level. The first letter with a direction decides on the whole text. Numbers
// belong to text from left to right before them; after text from right to left they are runs of their own.
std::vector<int> FindLevels(std::span<const hb_glyph_info_t> letters) {
    std::vector<Direction> directions;
    for (std::size_t i = 0; i < letters.size(); ++i)
        directions.push_back(JoinsNumbers(letters, i) ? Direction::Number
                                                      : GetDirection(letters[i].codepoint));
    const auto isStrong = [](Direction d) { return d == Direction::Left || d == Direction::Right; };
    const auto first = std::ranges::find_if(directions, isStrong);
    const int base = first != directions.end() && *first == Direction::Left ? 1 : 0;
    Direction last = base == 1 ? Direction::Left : Direction::Right;
    for (Direction& direction : directions)
        if (isStrong(direction))
            last = direction;
        else if (direction == Direction::Number && last == Direction::Right)
            direction = Direction::Right;

    std::vector<int> levels;
    const auto isKnown = [](Direction direction) { return direction != Direction::None; };
    for (auto start = directions.begin(); start != directions.end();) {
        // The end of a series of letters without a direction, such as spaces and punctuation.
        const auto end = std::find_if(start, directions.end(), isKnown);
        const auto getLevel = [&](Direction neighbour) {
            return neighbour == Direction::Right ? 2 * base : 1;
        };
        const int before = start == directions.begin() ? base : getLevel(start[-1]);
        const int after = end == directions.end() ? base : getLevel(*end);
        levels.insert(levels.end(), std::size_t(end - start), before == after ? before : base);
        if (end != directions.end())
            levels.push_back(*end == Direction::Number ? 2 : getLevel(*end));
        start = end == directions.end() ? end : std::next(end);
    }
    return levels;
}

}

std::vector<TextRun> SplitIntoRuns(const std::string& text, const Font& preferred) {
    const std::unique_ptr<hb_buffer_t, void (*)(hb_buffer_t*)> buffer(hb_buffer_create(), hb_buffer_destroy);
    hb_buffer_add_utf8(buffer.get(), text.data(), int(text.size()), 0, -1);
    unsigned int count = 0;
    const hb_glyph_info_t* const first = hb_buffer_get_glyph_infos(buffer.get(), &count);
    const std::span letters(first, count);
    const std::vector<int> levels = FindLevels(letters);
    std::vector<TextRun> runs;
    for (std::size_t i = 0; i < letters.size(); ++i) {
        const bool joins = !runs.empty() && letters[i].codepoint <= ' ';
        const Font* font = joins ? runs.back().font : &preferred.For(letters[i].codepoint);
        if (runs.empty() || runs.back().font != font || runs.back().level != levels[i])
            runs.push_back({font, letters[i].cluster, 0, levels[i]});
        runs.back().end = i + 1 < letters.size() ? letters[i + 1].cluster : std::uint32_t(text.size());
    }
    return runs;
}

}
