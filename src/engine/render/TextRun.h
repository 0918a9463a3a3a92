#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

class Font;

/// A part of a text with a single font and direction.
struct TextRun {
    const Font* font;
    std::uint32_t start;  // Index of the first byte.
    /// Index after the last byte.
    std::uint32_t end;
    /// Odd for text from right to left, as in Hebrew and Arabic. Text that runs the other way within it has
    /// the next higher level.
    int level;
};

/// Splits a text into runs. Letters without a direction, such as spaces and brackets, take that of their
/// neighbours. Letters that the preferred font lacks get one of its fallbacks.
std::vector<TextRun> SplitIntoRuns(const std::string& text, const Font& preferred);

}
