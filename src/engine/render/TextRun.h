#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

class Font;

/// A part of a text that one font writes in one direction.
struct TextRun {
    const Font* font;
    std::uint32_t start;  // The first byte.
    std::uint32_t end;
    int level;  // Odd from right to left, as in Hebrew and Arabic. What goes the other way inside of it is
                // higher.
};

/// Letters without a direction, such as spaces and brackets, go with their neighbours. Letters that the font
/// lacks get one of its fallbacks.
std::vector<TextRun> SplitIntoRuns(const std::string& text, const Font& preferred);

}
